/*
 * Supplies a sample club, assistant, booster and avatars as ready view data. The properties have
 * no backing store: each read of assistant or booster builds a new view, and each read of club
 * asks ClubExamples for a context again, so keep the result where one instance must be used twice.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.Clubs;
using Client.Ui.Goods;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Ui.Views;
using Ui.Templates;

namespace Client.Ui.MatchShows;

/// <summary>Who plays where and with what, for the gallery.</summary>
internal static class MatchShowExamples
{
    public static Club club => ClubExamples.CreateContext(2).club;

    /// <summary>
    /// The energy stands at 3 of 5 with 2 additional, so the two amounts can be told apart.
    /// </summary>
    public static AssistantView assistant => new()
    {
        baseState = new AssistantView.AvailableState
        {
            assistantShortName = "Bruno", assistantIcon = new Art.Avatars.AssistantPortrait("bruno").ToSprite(), abilityIcon = Icons.Sprite("coin"),
            abilityText = "More chips for a win", energyValue = 3, maxEnergy = 5, additionalEnergyCount = 2,
        },
    };

    /// <summary>
    /// Both ends of the background come from one colour, 8 darker and 8 lighter.
    /// </summary>
    public static BoosterView booster => new()
    {
        boosterName = "Power chalk", boosterIcon = Icons.Sprite("box coral"), count = 3,
        cardBackgroundGradient = new(Palette.azure.Darker(8).ToColor(), Palette.azure.Lighter(8).ToColor()),
    };

    public static ProfileAvatarView Avatar(string key) => new() { avatarProvider = GoodExamples.Avatar(key) };
}
