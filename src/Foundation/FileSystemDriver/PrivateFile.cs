using System.Text;

namespace QuarnMobile.FileSystemDriver;

/// <summary>Files that only the user can read, and that are whole whenever the game is killed.</summary>
public static class PrivateFile
{
    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text), overwrite: true);

    public static void WriteIfAbsent(string path, byte[] content)
    {
        try
        {
            Write(path, content, overwrite: false);
        }
        catch (IOException) when (File.Exists(path))
        {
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

    private static void Write(string path, byte[] content, bool overwrite)
    {
        // a name of its own, since two games may write at once
        var newPath = $"{path}.{Path.GetRandomFileName()}";
        var file = Open(newPath, FileMode.CreateNew);
        try
        {
            using (file)
                file.Write(content);
            File.Move(newPath, path, overwrite);
        }
        catch
        {
            File.Delete(newPath);
            throw;
        }
    }
}
