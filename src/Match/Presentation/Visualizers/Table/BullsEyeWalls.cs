/*
 * Adds one sprite to the eight-ball table's picture, which SetSprite can exchange at any time
 * after Build.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>A table on which each round lays its own picture.</summary>
public sealed class BullsEyeWalls(Gutter gutter) : Pool8Walls(gutter), ISpriteSettableWalls
{
    private SceneSprite _sprite = null!;

    public void SetSprite(Sprite sprite) => _sprite.sprite = sprite;

    protected override Node Build() => base.Build().Add(new Node("Round").With<SceneSprite>(round =>
    {
        round.sortOrder = TableLayers.PocketLight;
        // A sprite is one unit long and wide, so this scale makes it cover the whole outer size.
        round.transform.localScale = new Vector3(size.X, 1, size.Y);
    }).As(out _sprite));
}
