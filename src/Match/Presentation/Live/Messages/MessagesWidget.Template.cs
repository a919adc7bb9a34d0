/*
 * Creates the messages and fills the fields that the rest of the class hands out. Large messages
 * share one spot on the table and small ones another at the top.
 */
using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

partial class MessagesWidget
{
    protected override Node Build()
    {
        // Messages are direct children of this box, which Prepare's loop over the children relies
        // on to switch them off.
        return Box(
            Large(New(out _playerTurnMessageWidget)),
            Large(New(out _ballsTargetsMessageWidget)),
            Large(New(out _fallReasonMessageWidget)),
            Large(New(out _winnerMessageWidget)),
            Large(New(out _denialMessageWidget)),
            Large(New(out _perfectRawMessageWidget)),
            Large(New(out _streakMessageWidget)),
            Large(New(out _callingPocketTutorialMessageWidget)),
            Small(New(() => new("SmallMessageCallPocket", isPrompt: true), out _callingPocketSmallMessageWidget)),
            Small(New(() => new("SmallMessageCueCharged"), out _chargeUpSmallMessageWidget)),
            Small(New(out _cueOutOfChargeMessageWidget)));

        // Both anchor corners are the same point, so the message is pinned there rather than
        // stretched.
        static Node Large(Node message) => message.Anchor(.5f, HudParts.TableMiddle, .5f, HudParts.TableMiddle);

        static Node Small(Node message) => message.At(Anchor.Top, 0, -HudParts.SmallMessageTop);
    }
}
