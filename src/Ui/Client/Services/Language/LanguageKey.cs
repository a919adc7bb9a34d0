/*
 * Names go into storage and numbers into casts, so keep both.
 */
namespace Client.Services.Language;

public enum LanguageKey
{
    German = 0,
    English = 1,
    Spanish = 2,
    French = 3,
    Italian = 4,
    Japanese = 5,
    Korean = 6,
    Portuguese = 7,
    Russian = 8,
    Chinese = 9
}
