using Art.Icons;
using Art.Theme;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.BullsEye;

/// <summary>What a circle of the target is worth.</summary>
public sealed class CoreBullsEyeRewardWidget : KelvoBehavior
{
    private const float IconSize = 52;

    private readonly Sprite _hardCurrencyIcon = Icons.Sprite("gem");
    private readonly Sprite _softCurrencyIcon = Icons.Sprite("coin");

    private Image _currencyIcon;
    private Image _lootBoxIcon;
    private Image _pveBoosterIcon;
    private Text _valueText;
    private SceneObject _uncollectedContent;
    private SceneObject _collectedContent;

    public void Fill(Context context)
    {
        var good = context.coreGoodView;
        _valueText.fontSize = (good is LootBoxCoreGoodView ? Parts.Small : Parts.RowNumber).size;
        _currencyIcon.sceneObject.SetActive(good is HardCurrencyCoreGoodView or SoftCurrencyCoreGoodView);
        _lootBoxIcon.sceneObject.SetActive(good is LootBoxCoreGoodView or LootBoxPackCoreGoodView);
        _pveBoosterIcon.sceneObject.SetActive(good is PveBoosterCoreGoodView);
        SetCollected(context.isCollected);
        switch (good)
        {
            case HardCurrencyCoreGoodView hard:
                Show(_currencyIcon, _hardCurrencyIcon, Shortening.Perform(hard.delta));
                break;
            case SoftCurrencyCoreGoodView soft:
                Show(_currencyIcon, _softCurrencyIcon, Shortening.Perform(soft.delta));
                break;
            case LootBoxCoreGoodView lootBox:
                Show(_lootBoxIcon, lootBox.icon, lootBox.name);
                break;
            case LootBoxPackCoreGoodView pack:
                Show(_lootBoxIcon, pack.icon, $"{pack.count}");
                break;
            case PveBoosterCoreGoodView booster:
                Show(_pveBoosterIcon, booster.icon, booster.text);
                break;
            default:
                throw new InvalidOperationException($"{nameof(CoreBullsEyeRewardWidget)}: unhandled CoreGoodView '{good?.GetType().Name}'");
        }
    }

    public void SetCollected(bool isCollected)
    {
        _collectedContent.SetActive(isCollected);
        _uncollectedContent.SetActive(!isCollected);
    }

    protected override Node Build()
    {
        var content = Row(
            Stack(Icon().As(out _currencyIcon), Icon().As(out _lootBoxIcon), Icon().As(out _pveBoosterIcon)),
            Parts.Text("", Parts.RowNumber).Style(Parts.Wrapped).As(out _valueText)).Spacing(Space.Small).Padding(Space.Small, 0);
        return Stack(
                Box().Fill().On(new MatchWell(Corner.Row)).As(out _uncollectedContent),
                Box().Fill().On(new MatchBody(Corner.Row)).As(out _collectedContent),
                content)
            .Size(204, 68);

        static Node Icon() => Box().Size(IconSize, IconSize);
    }

    private void Show(Image image, Sprite icon, string value)
    {
        image.sprite = icon;
        _valueText.text = value;
    }

    public class Context
    {
        public bool isCollected;
        public BaseCoreGoodView coreGoodView = null!;
    }
}
