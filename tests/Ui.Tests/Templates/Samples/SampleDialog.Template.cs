/*
 * Builds the dialog's nodes and fills the four click fields that isClosed and isRetried read;
 * DialogTests finds the retry button by the caption given here.
 */
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Ui.Tests.Templates.Samples;

partial class SampleDialog
{
    protected override Node Build() =>
        Dialog(out _closeClick, out _backgroundClick,
            Text("Connection lost", DialogTitle),
            Text("The match goes on. Check your network and come back to the table.", Message),
            Parts.Buttons(
                Button(Quiet, "Leave").As(out _leaveClick),
                Button(Start, "Try again").As(out _retryClick)));
}
