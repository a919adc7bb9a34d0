/*
 * Holds an answer's status code, headers and body; the body may be null.
 */
namespace QuarnMobile.Http.Client;

public sealed record Response(byte[]? data, IReadOnlyDictionary<string, IEnumerable<string>> headers, int statusCode);
