# Every file sees the standard headers of Everywhere.h. They are read once for all clones on this machine, since nothing
# of the project is in them. The name says what they are made of, so a new compiler makes new ones.
set(everywhere ${CMAKE_SOURCE_DIR}/engine/core/Everywhere.h)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${everywhere})
get_directory_property(options COMPILE_OPTIONS)
separate_arguments(flags UNIX_COMMAND "${CMAKE_CXX_FLAGS} ${CMAKE_CXX_FLAGS_RELEASE}")
set(read ${CMAKE_CXX_COMPILER} -std=gnu++20 ${flags} ${options} -x c++-header ${everywhere})

execute_process(COMMAND ${read} -E -P OUTPUT_VARIABLE words COMMAND_ERROR_IS_FATAL ANY)
execute_process(COMMAND ${CMAKE_CXX_COMPILER} --version OUTPUT_VARIABLE version COMMAND_ERROR_IS_FATAL ANY)
string(SHA256 name "${version}${flags}${options}${words}")
string(SUBSTRING ${name} 0 16 name)

set(folder $ENV{HOME}/.cache/vazev/headers)
execute_process(COMMAND mkdir -p ${folder} RESULT_VARIABLE failed ERROR_QUIET)
if(failed)
  set(folder ${CMAKE_BINARY_DIR})
endif()
set(headers ${folder}/${name}.pch)
add_custom_command(OUTPUT ${headers} VERBATIM
  COMMAND sh -c "\"$@\" -o $0.$$ && mv $0.$$ $0" ${headers} ${read} -Xclang -fno-pch-timestamp -fpch-instantiate-templates)
add_custom_target(headers DEPENDS ${headers})
