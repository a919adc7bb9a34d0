namespace TextFormatting;

/// <summary>The units that follow the numbers of a time text.</summary>
public interface ITimePostfixes
{
    string days { get; }
    string hours { get; }
    string minutes { get; }
    string seconds { get; }
}
