/*
 * Checks that resizing a grid leaves the parent with copies of the given template alone, reusing
 * earlier copies where it can. The asserts compare object identity, not just counts.
 */
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;

namespace Ui.Tests.Orvex.Utilities;

using Transform = global::Orvex.Transform;

public class ExtensionsTests
{
    [Fact]
    public void AGridKeepsItsOwnCopiesAndNothingElse()
    {
        _ = new Engine();
        Nodes.Original<Card>(out var card);
        Nodes.Original<Card>(out var other);
        Transform root = new SceneObject("root").transform;
        _ = new SceneObject("by hand", root.sceneObject);
        // Leaves two copies of another template beside the child made by hand; the next resize has
        // to clear out both kinds.
        root.ResizeGrid(other, 2);

        var three = root.ResizeGrid(card, 3);
        Assert.Equal(three.Select(item => item.transform), root.children);

        var filled = new List<(Card, int)>();
        var one = root.ResizeGrid(card, 1, (item, index) => filled.Add((item, index)));
        Assert.Equal((three[0], 1), (one.Single(), root.childCount));
        // The callback also runs for a kept copy, with its index.
        Assert.Equal([(three[0], 0)], filled);

        var two = root.ResizeGrid(card, 2);
        // A copy dropped by shrinking does not come back when the grid grows again.
        Assert.Equal((three[0], false), (two[0], three.Contains(two[1])));
        Assert.Equal("Grid is not prepared", Assert.Throws<Exception>(() => root.ResizePreparedGrid(card, 1)).Message);
        Assert.Empty(root.ResizeGrid(card, 0));
        Assert.Empty(root.children);
    }

    private sealed class Card : KelvoBehavior;
}
