/*
 * Holds plain data without logic, nested from service information down to its messages, where each
 * nullable level needs its own check before a reader goes deeper.
 */
namespace LateInnings;

public static partial class GameConfig
{
    /// <summary>What the service information answers.</summary>
    public class QSVData
    {
        public int Code;
        public string Url = "";
        public string Msg = "";
        public string ext = "";
        public Dictionary<string, string>? data;
        public QSVGlobalMsg? globalMsg;
    }

    public class QSVGlobalMsg
    {
        public QSVMaintenance? maintenance;
        public QSVMarketUpdate? marketUpdate;
    }

    public class QSVMaintenance
    {
        /// <summary>
        /// Kept as text, so whoever compares it with a clock must parse it first.
        /// </summary>
        public string utcStartTime = "";
        public string utcEndTime = "";
        /// <summary>Texts by language code.</summary>
        public Dictionary<string, string>? messages;
    }

    public class QSVMarketUpdate
    {
        public Dictionary<string, string>? messages;
    }

    public class GameNoticeData
    {
        public NoticeData? Event;
        public NoticeData? Notice;
    }

    public class NoticeData
    {
        /// <summary>
        /// A number of its own, not derived from List, so changing one leaves the other as it was.
        /// </summary>
        public int Count;
        public List<string> List = [];
    }

    /// <summary>A picture that was fetched.</summary>
    public class PNRTextureInfo
    {
        public string TextureName = "";
        public Sprite? Texture;
    }
}
