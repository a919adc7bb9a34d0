/*
 * Checks from another namespace that Text and Image serve as factory calls and as type names in
 * the same class.
 */
using Orvex;
using static Orvex.Nodes;

namespace Game;

public class NodesTests
{
    private Text _label = null!;

    [Fact]
    public void AFactoryMayBeNamedLikeTheTypeThatItBuilds()
    {
        _ = new Engine();
        Row(Text("hello").As(out _label), Image(new Sprite(new(30, 20), (_, _, _) => { })).As(out Image image));
        Assert.Equal(("hello", 30), (_label.text, image.rect.size.X));
    }
}
