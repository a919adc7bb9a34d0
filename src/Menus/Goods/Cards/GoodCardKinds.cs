/*
 * Defines the card for each kind of good on top of GoodCardWidget. Most kinds just pass a rarity,
 * a text key and perhaps an icon to the base; their amounts are set through its methods. Others
 * add a Fill that turns a view or value into calls on the base and returns the card for chaining.
 * Where an icon is not enough, BuildThing puts a widget on the ground and Fill writes to it, so
 * the card has to be built before it is filled.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.Views.Goods;
using Common.AvatarProvider;
using Common.AvatarWidget;
using Common.DataTypes;
using Common.Localization;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Goods.Cards;

public sealed class RandomSoftCurrencyGoodCardWidget() : GoodCardWidget(Rarity.Common, "GoodRandomChips", "coins 4");

public sealed class AccountProgressExperienceGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodExperience", "experience");

/// <summary>
/// Left open so that packs can share the same Fill, rarity and kind text.
/// </summary>
public class LootBoxGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodLootBox")
{
    public GoodCardWidget Fill(LootBoxGoodView box)
    {
        // Colour and rays follow the box's key, and replace the ground that Build made from the
        // rarity.
        var ground = LootBoxes.GroundOf(box.lootBoxKey);
        SetGround(ground.color, ground.rays);
        return SetIcon(box.icon).SetTitle(box.name);
    }
}

public sealed class LootBoxPackGoodCardWidget : LootBoxGoodCardWidget;

/// <summary>
/// Passes no icon, so the picture stays hidden until SetIcon is called. The same holds for the
/// other kinds here that name none.
/// </summary>
public sealed class EmojiGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodEmoji");

public sealed class ReactionsPackCardWidget() : GoodCardWidget(Rarity.Epic, "GoodReactionsPack");

public sealed class PremiumNicknameGoodCardWidget() : GoodCardWidget(Rarity.Epic, "GoodPremiumNickname", "name plate");

public sealed class AssistantGoodCardWidget() : GoodCardWidget(Rarity.Premium, "GoodAssistant")
{
    // who is drawn from the chest up would else float
    protected override Anchor iconAnchor => Anchor.Bottom;
}

public sealed class AssistantsEnergyTokensGoodCardWidget() : GoodCardWidget(Rarity.Common, "GoodEnergyTokens", "token energy");

public sealed class AssistantAdditionalEnergyGoodCardWidget() : GoodCardWidget(Rarity.Epic, "GoodAdditionalEnergy", "energy");

public sealed class RandomCoreParametersBoosterGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodRandomBooster", "glove random");

public sealed class EventTokenGoodCardWidget() : GoodCardWidget(Rarity.Common, "GoodEventToken");

public sealed class SeasonTokenGoodCardWidget() : GoodCardWidget(Rarity.Epic, "GoodSeasonTokens", "star");

public sealed class SpinWheelSeasonBonusActivationGoodCardWidget() : GoodCardWidget(Rarity.Epic, "GoodBonusSpins", "wheel");

public sealed class PveEpisodeBallGoodCardWidget() : GoodCardWidget(Rarity.Premium, "GoodEpisodeBall");

public sealed class PveEnergyTicketsGoodCardWidgetFace() : GoodCardWidget(Rarity.Common, "GoodEnergy", "energy");

public sealed class PveEnergyFreePeriodGoodCardWidgetFace() : GoodCardWidget(Rarity.Rare, "GoodFreeEnergy", "energy");

public sealed class PveExtraHitsTicketsBoosterGoodCardWidget() : GoodCardWidget(Rarity.Common, "GoodExtraHits");

public sealed class PveExtraHitsFreePeriodBoosterGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodFreeExtraHits");

public sealed class PveBallRemovalTicketsBoosterGoodCardWidget() : GoodCardWidget(Rarity.Common, "GoodBallRemoval");

public sealed class PveBallRemovalFreePeriodBoosterGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodFreeBallRemoval");

public sealed class PveExtraAccuracyTicketsBoosterGoodCardWidget() : GoodCardWidget(Rarity.Common, "GoodExtraAccuracy");

public sealed class PveExtraAccuracyFreePeriodBoosterGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodFreeExtraAccuracy");

/// <summary>
/// The key comes from the caller and needs two texts: one under the key itself for the title, and
/// one under the key with "Info" added for the description.
/// </summary>
public sealed class PveBuffTicketsBoosterGoodCardWidget(string buffKey) : GoodCardWidget(Rarity.Common, buffKey);

/// <param name="heapSteps">The amounts from which the heap is one size larger.</param>
public abstract class CurrencyGoodCardWidget(Currency currency, Rarity rarity, string kindKey, string heap, long[] heapSteps) : GoodCardWidget(rarity, kindKey)
{
    public GoodCardWidget Fill(long amount)
    {
        // Counts the steps reached and adds one: 300 chips reach 100 and 300, which gives "coins
        // 3", while 99 reach none and give "coins 1". There must be one more sprite than there are
        // steps. SetAmount also moves the kind's name into the caption.
        SetIcon(Icons.Sprite($"{heap} {1 + heapSteps.Count(step => amount >= step)}")).SetAmount(CurrencyHelpers.FormatPrice(currency, Position.Prefix, amount));
        // chips never come alone
        return currency == Currency.Hard && amount == 1 ? SetCaption(Texts.Get("GoodGem")) : this;
    }
}

/// <summary>
/// Five steps, so the sprites run from "coins 1" to "coins 6", the last from 20,000 on.
/// </summary>
public sealed class SoftCurrencyGoodCardWidget() : CurrencyGoodCardWidget(Currency.Soft, Rarity.Common, "GoodChips", "coins", [100, 300, 1000, 5000, 20_000]);

/// <summary>
/// The first step is 2, so a single gem has a picture to itself.
/// </summary>
public sealed class HardCurrencyGoodCardWidget() : CurrencyGoodCardWidget(Currency.Hard, Rarity.Rare, "GoodGems", "gems", [2, 10, 40, 100, 300]);

public sealed class CoreParametersBoosterGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodBooster")
{
    /// <summary>
    /// The private Fill has to come first: SetCount puts the number in the headline and moves the
    /// title, by then the booster's name, into the caption. This view gives no rays.
    /// </summary>
    public GoodCardWidget Fill(CoreParametersBoosterGoodView good)
        => Fill(good.boosterName, good.boosterIcon, good.cardBackgroundGradient, false).SetCount(good.count);

    /// <summary>
    /// The view holds totals, so the gain is their difference: 3 before and 5 after show as 2. Epic
    /// boosters get rays and count as precious.
    /// </summary>
    public GoodCardWidget Fill(CoreParametersBoosterAppliedGoodView good)
        => Fill(good.boosterName, good.boosterIcon, good.cardBackgroundGradient, good.boosterRarity == BoosterRarity.Epic)
            .SetCount(good.newCount - good.previousCount);

    private GoodCardWidget Fill(string boosterName, Sprite boosterIcon, Gradient ground, bool hasRays)
    {
        // The ground takes one colour, so the middle of the gradient stands for all of it.
        SetGround(ground.Middle(), hasRays);
        return SetTitle(boosterName).SetIcon(boosterIcon);
    }
}

public sealed class AvatarGoodCardWidget() : GoodCardWidget(Rarity.Epic, "GoodAvatar")
{
    private AvatarWidget _avatarWidget;

    /// <summary>
    /// Changes just the picture; title and caption stay those of the kind.
    /// </summary>
    public GoodCardWidget Fill(IAvatarProvider avatarProvider)
    {
        _avatarWidget.SetAvatar(avatarProvider);
        return this;
    }

    /// <summary>
    /// The avatar is inset by 11 on each side, so that the frame drawn on the box around it stays
    /// visible.
    /// </summary>
    protected override Node BuildThing()
        => Box(New(out _avatarWidget).Fill(11 * scale)).On(new AvatarFrame(Palette.brass)).Size(190 * scale, 190 * scale);
}

public sealed class PhraseGoodCardWidget() : GoodCardWidget(Rarity.Rare, "GoodPhrase")
{
    private Text _phrase;

    public GoodCardWidget Fill(string phrase)
    {
        _phrase.text = phrase;
        return this;
    }

    /// <summary>
    /// Wrapping has to be on, since a phrase may be longer than one line of the bubble, whose size
    /// is fixed.
    /// </summary>
    protected override Node BuildThing()
        => Box(Text("", Scaled(Heading)).Style(Centered).With<Text>(text => text.wraps = true).Fill(Space.Snug * scale).As(out _phrase))
            .On(new Art.Theme.ToolTip(.3f), true).Size(204 * scale, 140 * scale);
}

public sealed class VipBrawlCrownGoodCardWidget() : GoodCardWidget(Rarity.Epic, "GoodCrown")
{
    private RectTransform _crownRoot;

    public GoodCardWidget Fill(VipBrawlCrownAppliedGoodView good)
    {
        // The crown is stretched over the root, so the size set in BuildThing decides how large it
        // appears.
        good.iconPrefab.Instantiate(_crownRoot).rect.Stretch();
        return SetTitle(good.name);
    }

    /// <summary>
    /// An empty box that does no more than give the crown a place and size.
    /// </summary>
    protected override Node BuildThing() => Box().Size(170 * scale, 170 * scale).As(out _crownRoot);
}
