using System.Text;

namespace QuarnMobile.FileSystemDriver;

/// <summary>Files that only the user can read, and that are whole whenever the game is killed.</summary>
public static class PrivateFile
{
    public static void Write(string path, string text) => Write(path, path + ".new", Encoding.UTF8.GetBytes(text), overwrite: true);

    public static void WriteIfAbsent(string path, byte[] content)
    {
        var newPath = $"{path}.{Path.GetRandomFileName()}";
        try
        {
            Write(path, newPath, content, overwrite: false);
        }
        catch (IOException) when (File.Exists(path))
        {
            File.Delete(newPath);
        }
    }

    public static FileStream Open(string path, FileMode mode)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = FileShare.ReadWrite };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }

    private static void Write(string path, string newPath, byte[] content, bool overwrite)
    {
        if (File.Exists(newPath))
            File.Delete(newPath);
        using (var file = Open(newPath, FileMode.CreateNew))
            file.Write(content);
        File.Move(newPath, path, overwrite);
    }
}
