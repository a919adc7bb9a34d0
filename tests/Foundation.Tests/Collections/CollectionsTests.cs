/*
 * Checks predicate-based search and removal on dictionaries, and a dictionary that maps both ways
 * and therefore refuses duplicate values as well as keys.
 */
using QuarnMobile.Collections;

namespace Foundation.Tests.Collections;

public class CollectionsTests
{
    [Fact]
    public void DictionariesAnswerToPredicates()
    {
        var numbers = new Dictionary<string, int> { ["a"] = 1, ["b"] = 2, ["c"] = 3, ["d"] = 4 };
        Assert.True(numbers.TryFind(pair => pair.Value > 1, out var found));
        Assert.Equal("b", found.Key);
        Assert.True(numbers.RemoveOne(pair => pair.Value > 1));
        // RemoveOne has taken only "b", the first match, so "a" and "d" are the keys removed here.
        // When nothing matches, RemoveAll returns null and not an empty list.
        Assert.Equal(["a", "d"], numbers.RemoveAll(pair => pair.Value != 3));
        Assert.Equal(["c"], numbers.Keys);
        Assert.Null(numbers.RemoveAll(pair => pair.Value == 9));
        Assert.False(numbers.RemoveOne(pair => pair.Value == 9) || numbers.TryFind(pair => pair.Value == 9, out found));
        Assert.Equal(default, found);
    }

    [Fact]
    public void ADoubleLinkedDictionaryIsOneToOne()
    {
        var words = new DoubleLinkedDictionary<int, string>((1, "one"), (2, "two"));
        Assert.Equal(("two", 1), (words.Map(2), words.ReverseMap("one")));
        Assert.Throws<ArgumentException>(() => new DoubleLinkedDictionary<int, string>((1, "one"), (2, "one")));
    }
}
