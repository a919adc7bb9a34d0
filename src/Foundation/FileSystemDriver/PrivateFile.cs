using System.Diagnostics;
using System.Text;
using System.Threading;

namespace QuarnMobile.FileSystemDriver;

/// <summary>Files that only the user can read, and that are whole whenever the game is killed.</summary>
public static class PrivateFile
{
    private const int SharingViolation = unchecked((int)0x80070020);
    private const int LinuxWouldBlock = 11;
    private const int MacWouldBlock = 35;

    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(.5);

    /// <param name="mustLast">Also through a power cut, which can else leave an empty file in the old one's place. The caller waits for the disk.</param>
    public static void Write(string path, string text, bool mustLast = true) => Write(path, Encoding.UTF8.GetBytes(text), overwrite: true, mustLast);

    public static void WriteIfAbsent(string path, byte[] content)
    {
        try
        {
            Write(path, content, overwrite: false, mustLast: true);
        }
        catch (IOException) when (File.Exists(path))
        {
        }
    }

    public static string Read(string path) => WhenFree(() => File.ReadAllText(path));

    /// <summary>Whoever else asks for it waits until this one is disposed.</summary>
    public static FileStream Lock(string path) => WhenFree(() => Open(path, FileMode.OpenOrCreate, FileShare.None));

    public static FileStream Open(string path, FileMode mode, FileShare share = FileShare.ReadWrite)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Share = share };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }

    private static void Write(string path, byte[] content, bool overwrite, bool mustLast)
    {
        // a name of its own, since two games may write at once
        var newPath = $"{path}.{Path.GetRandomFileName()}";
        var file = Open(newPath, FileMode.CreateNew);
        try
        {
            using (file)
            {
                file.Write(content);
                file.Flush(flushToDisk: mustLast);
            }
            WhenFree(() =>
            {
                File.Move(newPath, path, overwrite);
                return true;
            });
        }
        catch
        {
            File.Delete(newPath);
            throw;
        }
    }

    /// <summary>Whether another process has the file open, in a way that keeps this one out.</summary>
    public static bool IsHeld(IOException exception) => exception.HResult is SharingViolation or LinuxWouldBlock or MacWouldBlock;

    /// <summary>Windows replaces no file that a virus scanner or another game has open, and opens none that is being replaced.</summary>
    private static T WhenFree<T>(Func<T> use)
    {
        for (var time = Stopwatch.StartNew(); ; Thread.Sleep(1))
        {
            try
            {
                return use();
            }
            catch (IOException exception) when (IsHeld(exception) && time.Elapsed < _patience)
            {
            }
            catch (UnauthorizedAccessException) when (OperatingSystem.IsWindows() && time.Elapsed < _patience)
            {
            }
        }
    }
}
