using System.Collections;
using Art.Theme;
using Client.Ui.ToolTips;
using Common.Helpers;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Letterforge.Helpers;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>A part of a card that tells what it means when it is clicked.</summary>
public interface IExplained
{
    IClickRegistrator toolTipClickRegistrator { get; }
    TitledToolTipWithIconSetup toolTipSetup { get; }
}

/// <summary>What a tutorial cuts out of its curtain, and where its hand and its words go.</summary>
public sealed record TutorialAnchors(RectTransform hole, RectTransform hand, RectTransform hint);

/// <summary>What the cards and dialogs of the equipment have in common.</summary>
internal static class EquipmentParts
{
    public static string WithLock(string text) => Formatter.FormatWithSprite(text, SpriteNames.LockedBig, Position.Postfix, true);

    /// <summary>Stands in place of the button that would select the thing.</summary>
    public static Node SelectedLabel(string key = "EquipmentSelected") => Row(Check(), Text(key, Heading).Style(Gain)).Spacing(Space.Snug).Padding(Space.Row, 0);

    /// <summary>The last row of a dialog; the main choice stands right.</summary>
    public static Node Choices(params Node?[] content) => Row(content).Spacing(Space.Row).Align(Anchor.Right).Height(70).Flex();

    /// <summary>A point on the node for something to follow.</summary>
    public static RectTransform Mark(this Node node, Anchor anchor)
    {
        var mark = Box().At(anchor).Size(0, 0).Name("Mark");
        node.Add(mark);
        return mark.rect;
    }

    /// <param name="hint">The edge at which its hint stands.</param>
    public static Node Taught(this Node node, out TutorialAnchors anchors, Anchor hint = Anchor.Top)
    {
        anchors = new(node.rect, node.Mark(Anchor.Center), node.Mark(hint));
        return node;
    }
}

/// <summary>An animation that a flow waits for: one at a time, and whoever waits learns when it is cut short.</summary>
internal sealed class AwaitedAnimation(string busyMessage, string interruptedMessage)
{
    private AsyncOperation? _operation;

    public IAsyncOperation Start(KelvoBehavior owner, IEnumerator animation)
    {
        if (_operation != null)
            throw new Exception(busyMessage);
        var operation = _operation = new AsyncOperation();
        owner.StartProcedure(CoroutineExtensions.CoroutineWrapper(animation, () =>
        {
            _operation = null;
            operation.SetFinished();
        }));
        return operation;
    }

    /// <summary>For the owner to call when it is disabled, which stops its procedures.</summary>
    public void Interrupt()
    {
        _operation?.SetException(new Exception(interruptedMessage));
        _operation = null;
    }
}
