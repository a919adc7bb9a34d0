using Art.Avatars;
using Common.AvatarWidget;
using Orvex;

namespace Common.View.Configs;

/// <summary>All avatars that come with the game, known by their names.</summary>
public class AvatarsConfig
{
    private const float Size = 256;

    public Sprite placeholderAvatar = CreateSprite(Avatars.Placeholder);
    public Sprite[] metaAvatars = Avatars.Names.Select(CreateSprite).ToArray();
    public SceneObject[] animatedAvatarPrefabs = [Animate("lion"), Animate("tiger"), Animate("owl"), Animate("wolf")];

    private static Sprite CreateSprite(string name)
        => new(new(Size), (canvas, rect, _) => Avatars.Draw(canvas, name, rect, 0)) { name = name };

    /// <summary>The living picture needs a name that its still one doesn't have.</summary>
    private static SceneObject Animate(string animal)
    {
        Nodes.Original(() => new AnimatedAvatar(animal), out var avatar);
        avatar.sceneObject.name = $"living {animal}";
        return avatar.sceneObject;
    }
}
