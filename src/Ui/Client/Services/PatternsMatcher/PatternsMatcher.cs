namespace Client.Services.PatternsMatcher;

/// <summary>Finds any of several texts within a message.</summary>
public class PatternsMatcher(string[] patterns)
{
    public bool IsMatch(string message) => Array.Exists(patterns, message.Contains);
}
