using System.Runtime.CompilerServices;

/// <summary>Keeps a format from changing by accident. Where a change is meant, the listing that the test leaves takes the place of the kept one.</summary>
public static class KeptListing
{
    /// <param name="name">Of the file beside the test.</param>
    /// <param name="advice">What else a change asks for.</param>
    public static void Compare(string name, string advice, IEnumerable<string> lines, [CallerFilePath] string test = "")
    {
        var file = Path.Combine(Path.GetDirectoryName(test)!, name);
        var (kept, listing) = (File.ReadAllLines(file), lines.ToList());
        if (listing.SequenceEqual(kept))
            return;
        var newFile = Path.ChangeExtension(file, ".new.txt");
        File.WriteAllLines(newFile, listing);
        Assert.Fail(string.Join('\n', [
            $"The format has changed; if that is meant, {newFile} takes the place of {name}. {advice}",
            .. kept.Except(listing).Select(line => $"- {line}"),
            .. listing.Except(kept).Select(line => $"+ {line}")]));
    }
}
