namespace QuarnMobile.FileSystemDriver;

public static class FilesHelper
{
    public static readonly IReadOnlyDictionary<TextFileExtension, string> FileExtensions = new Dictionary<TextFileExtension, string>
    {
        [TextFileExtension.Json] = ".json",
        [TextFileExtension.Xml] = ".xml",
        [TextFileExtension.Txt] = ".txt"
    };

    public static string RemoveExtension(string fileName)
    {
        var end = fileName.LastIndexOf('.');
        return end < 0 ? fileName : fileName[..end];
    }

    public enum TextFileExtension
    {
        Json = 0,
        Txt = 1,
        Xml = 2
    }
}
