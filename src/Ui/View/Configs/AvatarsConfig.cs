using Art.Avatars;
using Orvex;

namespace Common.View.Configs;

/// <summary>All avatars that come with the game, known by their names.</summary>
public class AvatarsConfig
{
    private const float Size = 256;

    public Sprite placeholderAvatar = CreateSprite("placeholder");
    public Sprite[] metaAvatars = Avatars.Names.Select(CreateSprite).ToArray();
    public SceneObject[] animatedAvatarPrefabs = [];

    private static Sprite CreateSprite(string name)
        => new(new(Size), (canvas, rect, _) => Avatars.Draw(canvas, name, rect, 0)) { name = name };
}
