/*
 * Lets a bot show a random emoji from its own slots while it isn't its turn. Whether this bot uses
 * emojis at all is drawn once, in the constructor. After that CheckNeedThrowReaction has to be
 * called regularly with the time passed since the last call, as it counts down a cooldown that is
 * drawn anew after each attempt.
 */
using Common.Core.Configuration;
using QuarnMobile.MathHelpers;

namespace Client.Core.Ai;

/// <summary>Shows an emoji of the bot's now and then while the opponent plays.</summary>
public sealed class ReactionsThrower
{
    private readonly Random _random;
    private readonly int _playerIndex;
    private readonly bool _needUseEmoji;
    private float _usingEmojiCooldownSeconds;

    public ReactionsThrower(int playerIndex, Random random)
    {
        _playerIndex = playerIndex;
        _random = random;
        // With a probability of 0.3, a draw of 0.25 makes a bot that uses emojis, and a draw of
        // 0.5 one that doesn't.
        _needUseEmoji = config.botUsingProbability >= RandomHelper.RandomNormalizedFloat(random);
        // Uses _random, so it must come after the fields are set.
        ResetUsingEmojiCooldown();
    }

    private static EmojisConfig config => CoreConfigurationStaticContainer.instance.emojisConfig;

    public void CheckNeedThrowReaction(float deltaTime)
    {
        var match = Billiard8Pool.instance;
        // The cooldown stands still during the bot's own turn and goes on from the same value
        // afterwards.
        if (!_needUseEmoji || match.currentPlayerIndex == _playerIndex)
            return;
        _usingEmojiCooldownSeconds -= deltaTime;
        if (_usingEmojiCooldownSeconds > 0)
            return;

        // Reset before the slots are checked, so a bot with no emojis also waits a full cooldown
        // before the next check.
        ResetUsingEmojiCooldown();
        var bot = match.participants[_playerIndex];
        var emoji = bot.reactionDeckModel.emojiSlots;
        if (emoji.Length > 0)
            bot.reactionToShowController.TrySetReaction(emoji[_random.Next(emoji.Length)].id);
    }

    private void ResetUsingEmojiCooldown() => _usingEmojiCooldownSeconds =
        RandomHelper.RandomRange(config.botUsingMinCooldownSeconds, config.botUsingMaxCooldownSeconds, _random);
}
