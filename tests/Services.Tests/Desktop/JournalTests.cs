using System.Text.Json;
using Desktop;

namespace Services.Tests.Desktop;

public sealed class JournalTests : ServiceTest
{
    [Fact]
    public void AFullJournalKeepsItsNewestWholeLines()
    {
        var path = disk.GetPath("journal");
        var journal = new Journal(path, engine);

        foreach (var number in Enumerable.Range(1, 150))
            journal.Write("push", $"{number}", new string('é', 2000));

        Assert.InRange(new FileInfo(path).Length, Journal.MaxBytes / 3, Journal.MaxBytes);
        var numbers = File.ReadLines(path).Select(line => int.Parse(JsonElement.Parse(line).GetProperty("name").GetString()!)).ToList();
        Assert.Equal(Enumerable.Range(151 - numbers.Count, numbers.Count), numbers);
    }
}
