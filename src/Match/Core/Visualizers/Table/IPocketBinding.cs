namespace Common.Core.Visualizers.Table;

public interface IPocketBinding
{
    int id { get; }
    IPocketHighlighter pocketHighlighter { get; }
}
