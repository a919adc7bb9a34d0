using Common.Core.Configuration;
using QuarnMobile.MathHelpers;

namespace Client.Core.Ai;

/// <summary>Has some bots show an emoji now and then while the opponent plays.</summary>
public sealed class ReactionsThrower
{
    private readonly EmojisConfig _config;
    private readonly Random _random;
    private readonly bool _needUseEmoji;
    private float _usingEmojiCooldownSeconds;

    public ReactionsThrower(EmojisConfig config, Random random)
    {
        (_config, _random) = (config, random);
        _needUseEmoji = config.botUsingProbability >= RandomHelper.RandomNormalizedFloat(random);
        ResetUsingEmojiCooldown();
    }

    /// <summary>For the time that passes in the opponent's turn. Gives the index of the emoji to show, if it is time for one.</summary>
    public int? CheckNeedThrowReaction(float deltaTime, int emojiCount)
    {
        _usingEmojiCooldownSeconds -= deltaTime;
        if (!_needUseEmoji || _usingEmojiCooldownSeconds > 0)
            return null;
        ResetUsingEmojiCooldown();
        return emojiCount > 0 ? _random.Next(emojiCount) : null;
    }

    private void ResetUsingEmojiCooldown() => _usingEmojiCooldownSeconds =
        RandomHelper.RandomRange(_config.botUsingMinCooldownSeconds, _config.botUsingMaxCooldownSeconds, _random);
}
