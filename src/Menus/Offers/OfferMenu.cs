using Art.Theme;
using Client.Ui.Offers.HardOffer;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Offers;

/// <summary>Makes one offer's card, for a slot of the shop's carousel or for a pop-up.</summary>
public interface ISlotFiller
{
    /// <summary>A card of the same template that stands there already is prepared anew.</summary>
    BaseOfferCardWidget Fill(RectTransform root);
}

public interface IOfferCard<in TContext>
{
    void Prepare(TContext context);
}

public static class SlotFiller
{
    public static ISlotFiller Create<TCard, TContext>(TCard prefab, TContext context) where TCard : BaseOfferCardWidget, IOfferCard<TContext> =>
        new Filler(root => root.ResizeGrid(prefab, card => card.Prepare(context)));

    private sealed class Filler(Func<RectTransform, BaseOfferCardWidget> fill) : ISlotFiller
    {
        public BaseOfferCardWidget Fill(RectTransform root) => fill(root);
    }
}

/// <summary>An offer's card as a pop-up.</summary>
public abstract class BaseOfferMenu : BaseMenu
{
    private Text _titleText;
    private RectTransform _root;
    private UiInputClickRegistrator _closeClickRegistrator;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public BaseOfferCardWidget offerCardWidget { get; private set; }

    protected void Show(string title, ISlotFiller cardFiller)
    {
        _titleText.text = title;
        _titleText.sceneObject.parent!.SetActive(title.Length > 0);
        offerCardWidget = cardFiller.Fill(_root);
    }

    protected Node OfferDialog(params Node?[] besideTitle) => Dialog(
        BaseOfferCardWidget.Width + 2 * Space.Margin, out _closeClickRegistrator, out UiInputClickRegistrator _,
        Row(Text("", DialogTitle).Width(0).Flex().As(out _titleText), Group(besideTitle)).Spacing(Space.Cards).Flex(),
        Stack().Size(BaseOfferCardWidget.Width, BaseOfferCardWidget.Height).As(out _root));
}

[Original("Prefabs/Menus/OfferMenu")]
public sealed class OfferMenu : BaseOfferMenu, IMenu<OfferMenu.Context>
{
    public void Prepare(Context context) => Show(context.title, context.cardFiller);

    public override void ShowExample()
    {
        var card = OfferLooks.Load<OfferCardWidget>(OfferLooks.HardOffer);
        Prepare(new("Gem sale", SlotFiller.Create(card, new AmountOfferCardWidget.Context(OfferExamples.terms, "650", "44% more"))));
        base.ShowExample();
    }

    protected override Node Build() => OfferDialog();

    /// <param name="title">In the player's language; none is shown when it is empty.</param>
    public sealed record Context(string title, ISlotFiller cardFiller);
}
