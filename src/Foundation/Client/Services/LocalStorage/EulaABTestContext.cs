/*
 * Stores a test group, NotSpecified until set, and an optional device identifier.
 */
namespace Client.Services.LocalStorage;

public sealed class EulaABTestContext
{
    public Group group;
    public string? deviceGuid;

    public enum Group
    {
        NotSpecified = 0,
        Default = 1,
        Test = 2
    }
}
