/*
 * Offers the server's UTC time in forms that a view can poll. The data model works out the time
 * left, and the two providers compute their value afresh at each read, so nothing here ticks or
 * raises events.
 */
using System.Globalization;
using Client.Ui.Views;

namespace Client.DataModels.Timer
{
    /// <summary>Every countdown runs on the server's clock.</summary>
    public sealed class DataModel(Player.Timer.IModel timer)
    {
        /// <summary>To the start of the target's second; never negative.</summary>
        public TimeSpan GetTimeLeft(DateTime targetUtc)
        {
            // Drops the target's milliseconds: a target of 12:00:05.700 seen at 12:00:03.200
            // leaves 1.8 seconds, not 2.5.
            var timeLeft = targetUtc.AddMilliseconds(-targetUtc.Millisecond) - timer.utcNow;
            return timeLeft > TimeSpan.Zero ? timeLeft : TimeSpan.Zero;
        }

        public CountdownTimer CountDownTo(DateTime finishUtc) => new(this, finishUtc);
    }
}

namespace Client.DataModels
{
    public sealed class CountdownTimer(Timer.DataModel viewModel, DateTime finishUtc) : IDynamicDataProvider<TimeSpan>
    {
        public TimeSpan value => viewModel.GetTimeLeft(finishUtc);
    }

    public sealed class ServerUtcNowProvider(Player.Timer.IModel timer) : IDynamicDataProvider<string>
    {
        /// <summary>
        /// The invariant culture keeps the colons from turning into a local time separator.
        /// </summary>
        public string value => timer.utcNow.ToString(@"HH:mm:ss dd\.MM\.yyyy", CultureInfo.InvariantCulture);
    }
}
