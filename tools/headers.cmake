# Every file sees the standard headers of Everywhere.h. They are read once for all clones on this machine, since nothing
# of the project is in them. The compiler gets the bare text, at the same place for all: else it would remember the clone
# that came last, and ask for it when it's gone. The name says what they are made of, so a new compiler makes new ones.
# `everywhere` is what the compiler is told for each file.
set(text ${CMAKE_SOURCE_DIR}/engine/core/Everywhere.h)
if(NOT CMAKE_CXX_COMPILER_ID MATCHES Clang)
  set(everywhere -include ${text})  # read anew for each file: slower, and the same
  add_custom_target(headers)
  return()
endif()
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${text})
get_directory_property(options COMPILE_OPTIONS)
separate_arguments(flags UNIX_COMMAND "${CMAKE_CXX_FLAGS} ${CMAKE_CXX_FLAGS_RELEASE}")
set(read ${CMAKE_CXX_COMPILER} -std=gnu++20 ${flags} ${options} -x c++-header -)

execute_process(COMMAND ${read} -E -P
  INPUT_FILE ${text} OUTPUT_VARIABLE words COMMAND_ERROR_IS_FATAL ANY)
execute_process(COMMAND ${CMAKE_CXX_COMPILER} --version OUTPUT_VARIABLE version COMMAND_ERROR_IS_FATAL ANY)
string(SHA256 name "${version}${read}${words}")
string(SUBSTRING ${name} 0 16 name)

set(folder $ENV{HOME}/.cache/vazev/headers)
execute_process(COMMAND mkdir -p ${folder} RESULT_VARIABLE failed ERROR_QUIET)
if(failed)
  set(folder ${CMAKE_BINARY_DIR})
endif()
set(headers ${folder}/${name}.pch)
add_custom_command(OUTPUT ${headers} VERBATIM WORKING_DIRECTORY /
  COMMAND sh -c "test -e $0 || { \"$@\" -o $0.$$ <\"${text}\" && mv $0.$$ $0; }"
          ${headers} ${read} -Xclang -fno-pch-timestamp -fpch-instantiate-templates)
add_custom_target(headers DEPENDS ${headers})
set(everywhere -include-pch ${headers})
