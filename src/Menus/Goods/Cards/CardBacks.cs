using Art.Theme;
using Common.DataTypes;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Goods.Cards;

/// <summary>The back of a card, in a colour that tells what it may be worth.</summary>
public sealed class CueGoodCardBackWidget : KelvoBehavior
{
    private Surface _back;

    public void Fill(CueRarity rarity) => Fill(CueGoodCardWidget.ColorOf(rarity));

    public void Fill(SKColor color) => _back.picture = new CardBack(color);

    protected override Node Build() => Box().On(new CardBack(Palette.petrol)).As(out _back);
}

/// <summary>The back of a card that could be anything: it runs through the colours.</summary>
public sealed class RandomCardBackWidget : KelvoBehavior
{
    private const float ChangeIntervalSeconds = .16f;

    private static readonly CardBack[] _variants =
        [.. new[] { Rarity.Common, Rarity.Rare, Rarity.Epic, Rarity.Premium }.Select(rarity => new CardBack(Palette.Of(rarity), "?"))];

    private Surface _back;
    private float _delay;
    private int _activeVariantIndex;

    /// <summary>One that waits for long changes more slowly.</summary>
    public float changeIntervalSeconds { get; set; } = ChangeIntervalSeconds;

    protected override Node Build() => Box().On(_variants[0]).As(out _back);

    protected override void OnStarted() => Activate(engine.random.Range(0, _variants.Length));

    protected override void OnUpdate()
    {
        _delay -= frame.deltaTime;
        if (_delay > 0)
            return;
        var other = engine.random.Range(0, _variants.Length - 1);
        Activate(other >= _activeVariantIndex ? other + 1 : other);
    }

    private void Activate(int index)
    {
        _activeVariantIndex = index;
        _back.picture = _variants[index];
        _delay = changeIntervalSeconds;
    }
}
