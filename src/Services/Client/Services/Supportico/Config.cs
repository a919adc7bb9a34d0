/*
 * Holds the support desk's settings: the values it is started with, the ids of the request fields
 * and the filters for help articles. Supportico reads them when it starts the desk and each time
 * it fills in a request.
 */
using Orvex;

namespace Client.Services.Supportico;

public sealed class Config
{
    public required string url;
    public required string appId;
    public required string clientId;
    public required string projectName;
    public required long[] filterArticlesForCategoryIds;
    public required CustomFields customFields;
    public required FilterArticlesForLabel filterArticlesForLabel;

    /// <summary>The desk's id of each field of a request.</summary>
    public sealed class CustomFields
    {
        /// <summary>
        /// The ids must differ, because Supportico uses them as dictionary keys: of two fields with
        /// one id, just the value written last would remain.
        /// </summary>
        public long version;
        public long publicPlayerId;
        public long platform;
        public long projectName;
        public long language;
        public long club;
        public long name;
        public long externalAuthorizations;
        public long exception;
    }

    public sealed class FilterArticlesForLabel
    {
        public required string[] iosLabelNames;
        public required string[] androidLabelNames;

        /// <summary>
        /// Gives null on a device that is neither iOS nor Android.
        /// </summary>
        public string[]? GetLabelNames(Device device) => device.isIos ? iosLabelNames : device.isAndroid ? androidLabelNames : null;
    }
}
