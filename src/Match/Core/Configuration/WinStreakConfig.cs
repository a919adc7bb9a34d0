namespace Common.Core.Configuration.WinStreak;

/// <summary>How the matches of a win streak get harder.</summary>
public class Config
{
    public List<Event> eventsConfigs = [];

    public string[] GetEventKeys() => [.. eventsConfigs.Select(item => item.key)];

    public Event GetEvent(string key) => eventsConfigs.First(item => item.key == key);

    public StageMatchParametersConfig GetEventStageMatchParameters(string key, int stageIndex) =>
        GetEvent(key).stagesMatchParameters[stageIndex];

    public class Event
    {
        public string key = null!;
        public StageMatchParametersConfig[] stagesMatchParameters = [];
    }

    public class StageMatchParametersConfig
    {
        public bool isAutoAimAvailable;
        public bool isBall8FallMode;
    }
}
