using Orvex;

namespace Common.AvatarSpriteLoader;

public interface IModel
{
    string placeholderAvatarSpriteName { get; }
    Sprite[] metaAvatarSprites { get; }

    /// <summary>The placeholder is found too.</summary>
    Sprite GetAvatarSprite(string avatarKey);
}
