namespace Client.Services.PatternsMatcher;

/// <summary>Finds any of several texts within a message.</summary>
public class PatternsMatcher(string[] patterns)
{
    private readonly string[] _patterns = patterns;

    public bool IsMatch(string message) => Array.Exists(_patterns, message.Contains);
}
