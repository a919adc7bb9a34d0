/*
 * Answers a review request with a thank-you sheet instead of a store page. LaunchReviewFlow shows
 * the ReviewSheet and returns an operation that stays open until the player closes it.
 */
using Art.Theme;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.StoreReview.Drivers;
using static Ui.Templates.Parts;

namespace Desktop;

/// <summary>There is no store to leave a review in, but there is time for a thank-you.</summary>
internal sealed class NoStoreReview(Sheets sheets) : IReviewManager
{
    public IAsyncOperation<ReviewStep> RequestReviewFlow() => Operations.Of(() => new ReviewStep());

    public IAsyncOperation<ReviewStep> LaunchReviewFlow(object? reviewInfo)
    {
        var flow = new AsyncOperation<ReviewStep>();
        // The sheet's one button answers true, so the value is ignored and only the moment counts.
        sheets.Show<ReviewSheet>().onAnswered = _ => flow.SetResult(new ReviewStep());
        return flow;
    }
}

[Original("Sheets/ReviewSheet")]
public sealed class ReviewSheet : QuestionSheet
{
    protected override Node Build() => Frame(
        Palette.azure, "star", "ReviewSheetTitle",
        Text("ReviewSheetText", Message),
        Buttons(Answer(true, Button(Start, "ReviewSheetClose")).Style(Closes)));
}
