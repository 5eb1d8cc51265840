# Every file sees the standard headers of Everywhere.h; `everywhere` is what the compiler is told for that. Clang reads
# them once for a build folder. It gets the bare text and hears of no place in this clone: so all clones on a machine
# make the same of it, to the bit, and ccache answers with what another one has compiled.
set(text ${CMAKE_SOURCE_DIR}/engine/core/Everywhere.h)
set(everywhere -include ${text})
if(CMAKE_CXX_COMPILER_ID MATCHES Clang)
  get_directory_property(options COMPILE_OPTIONS)
  string(TOUPPER "${CMAKE_BUILD_TYPE}" type)
  separate_arguments(flags UNIX_COMMAND "${CMAKE_CXX_FLAGS} ${CMAKE_CXX_FLAGS_${type}}")
  if("-pthread" IN_LIST LIBRARIES_CFLAGS_OTHER)  # clang takes no headers that were compiled without it
    list(APPEND options -pthread)
  endif()
  set(headers ${CMAKE_BINARY_DIR}/headers.pch)
  add_custom_command(OUTPUT ${headers} DEPENDS ${text} VERBATIM WORKING_DIRECTORY /
    COMMAND sh -c "exec \"$@\" <\"$0\"" ${text} ${CMAKE_CXX_COMPILER} -std=gnu++20 ${flags} ${options} -x c++-header -
            -Xclang -fno-pch-timestamp -fpch-instantiate-templates -o ${headers})
  list(PREPEND everywhere -include-pch ${headers})  # by the -include behind it ninja knows who needs Everywhere.h
endif()
add_custom_target(headers DEPENDS ${headers})
