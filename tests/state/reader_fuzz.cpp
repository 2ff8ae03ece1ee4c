// Feeds the reader of saved games whatever comes. The tests run it over tests/corpus; to look for more, let clang try:
//
//     clang++-14 -std=c++20 -g -O1 -fsanitize=fuzzer,address,undefined -Isrc -o build/reader_fuzz
//         tests/state/reader_fuzz.cpp src/state/{fields,schema,files}.cpp src/data/species.cpp
//     build/reader_fuzz tests/corpus
#include "state/fields.h"
#include "state/files.h"

#include <cstdlib>
#include <stdexcept>

namespace {

// What can be read can be written, and comes back the same.
template <class T> void tryOut(const Schema& schema, std::string_view text)
{
  static const T fresh;
  static T first, second;
  first = second = fresh;
  try {
    schema.read(text, &first);
  } catch (const std::runtime_error&) {
    return;
  }
  std::string written = schema.write(&first);
  schema.read(written, &second);
  if (schema.write(&second) != written) std::abort();
}

}

extern "C" int LLVMFuzzerTestOneInput(const uint8_t* data, size_t size)
{
  std::string_view text(reinterpret_cast<const char*>(data), size);
  tryOut<Decorations>(decorationSchema, text);
  try {
    files::checkedSave(text);
  } catch (const std::runtime_error&) {
    return 0;
  }
  tryOut<Save>(saveSchema, text);
  return 0;
}
