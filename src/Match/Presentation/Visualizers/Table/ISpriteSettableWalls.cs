/*
 * Implemented by walls whose picture can be exchanged from outside.
 */
using Orvex;

namespace Common.Core.Visualizers.Table;

public interface ISpriteSettableWalls
{
    void SetSprite(Sprite sprite);
}
