namespace QuarnMobile.FileSystemDriver;

/// <summary>Text files to read, by relative path.</summary>
public interface IFileSystemDriver
{
    string LoadText(string relativeFilePath);
    bool DirectoryExists(string relativeFilePath);
    string[] LoadFileNamesInDirectory(string directoryPath);
    DateTime GetFileLastWriteUtc(string relativeFilePath);
}
