using Attributed = Client.Services.TrackWell.Schema;
using Reported = Client.Services.Pushmetry.Analytics.Schema;

namespace Client.Player.IntroTutorial
{
    using global::Common.GameplayProtocols.Player.IntroTutorial;

    /// <summary>The practice shot.</summary>
    public interface IModel : Tutorial.IModel
    {
        (string cueKey, int cueCharges) cue { get; }
        ServerContext.TableDifficulty tableDifficulty { get; }
    }

    public interface IController
    {
        /// <summary>Tells the analytics only.</summary>
        void StartTutorial();

        IAsyncOperation FinishTutorial();
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state, Milestones milestones)
        : Tutorial.GuardedFlag<IClient>(context, state.isFinished), IClient.IReceiver, IModel, IController
    {
        private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

        public (string cueKey, int cueCharges) cue { get; } = (state.cueKey, state.cueCharges);
        public ServerContext.TableDifficulty tableDifficulty { get; } = state.tableDifficulty;

        public void StartTutorial() => milestones.Send(Reported.CreateIntroTutorialBeginEvent(), Attributed.CreateIntroTutorialBeginEvent());

        public IAsyncOperation FinishTutorial() => _server.FinishTutorial();

        public override void SetTutorialFinished()
        {
            base.SetTutorialFinished();
            milestones.Send(Reported.CreateIntroTutorialCompleteEvent(), Attributed.CreateIntroTutorialCompleteEvent());
        }
    }
}

namespace Client.Player.FirstMatchTutorial
{
    using global::Common.GameplayProtocols.Player.FirstMatchTutorial;

    public interface IController
    {
        /// <summary>Tells the analytics only.</summary>
        void StartTutorial();
    }

    public sealed class PlayerComponent(PlayerContext context, ServerContext state, Milestones milestones)
        : Tutorial.GuardedFlag<IClient>(context, state.isFinished), IClient.IReceiver, IController
    {
        public void StartTutorial() => milestones.Send(Reported.CreateFirstMatchTutorialBeginEvent(), Attributed.CreateFirstMatchTutorialBeginEvent());

        public override void SetTutorialFinished()
        {
            base.SetTutorialFinished();
            milestones.Send(Reported.CreateFirstMatchTutorialCompleteEvent(), Attributed.CreateFirstMatchTutorialCompleteEvent());
        }
    }
}

namespace Client.Player.SecondMatchTutorial
{
    using global::Common.GameplayProtocols.Player.SecondMatchTutorial;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : Tutorial.GuardedFlag<IClient>(context, state.isFinished), IClient.IReceiver;
}

namespace Client.Player.ThirdMatchTutorial
{
    using global::Common.GameplayProtocols.Player.ThirdMatchTutorial;

    public sealed class PlayerComponent(PlayerContext context, ServerContext state) : Tutorial.GuardedFlag<IClient>(context, state.isFinished), IClient.IReceiver;
}
