namespace com.game.module.Story;

/// <summary>Which stories there are, and when each plays. The other parts of the class load a script and keep its actions.</summary>
public sealed partial class StoryMode : BaseMode<StoryMode>
{
    /// <summary>Whoever raises this closes the story that plays.</summary>
    public const int FORCE_STOP_STORY = 1;

    public const string TableName = "script_t";

    /// <summary>A jump is under way: the story's camera keeps up with it.</summary>
    [OfPlayer] public static bool isStoryJump { get; set; }

    public List<ScriptBaseEntry> ScriptEntryList { get; } = [];

    [At(SignedIn.Stories, Relogin.Stories)]
    public void Init() => AssetManager.Instance.LoadAsset<TextAsset>(UrlUtils.GetStoryScriptUrl(TableName), table =>
    {
        try { ReadTable(table?.Text ?? ""); }
        catch (FormatException error) { Log.Error($"The table of stories ends after {ScriptEntryList.Count} triggers: {error.Message}"); }
    });

    [At(MapLoaded.StopStory, LinkLost.StopStory)]
    public void ForceStop() => DataUpdate(FORCE_STOP_STORY);

    /// <summary>A text without triggers leaves the table as it is.</summary>
    public void ReadTable(string text)
    {
        if (XMLParser.Parse(text)?.GetNodeList("triggerTable>0>trigger") is not { } triggers) return;
        ScriptEntryList.Clear();
        foreach (var node in triggers)
        {
            if (StoryFactory.GetEntry(node.Attribute("type")) is not { } trigger) continue;
            trigger.ParseNode(node);
            ScriptEntryList.Add(trigger);
        }
    }

    /// <summary>The last trigger that answers the event and may still play.</summary>
    public ScriptBaseEntry? StoryExits(ScriptBaseEntry entry)
    {
        for (var i = ScriptEntryList.Count - 1; i >= 0; i--)
            if (ScriptEntryList[i] is var trigger && trigger.Equals(entry) && (trigger.repeat || !LocalVarManager.GetBool(trigger.ScriptName))) return trigger;
        return null;
    }

    /// <summary>The first trigger of a script, whatever its conditions, seen or not.</summary>
    public ScriptBaseEntry? StoryExits(string storyName) => ScriptEntryList.Find(trigger => trigger.ScriptName == storyName);

    public static string GetNPCAtlasUrl(string atlasName) => $"Atlas/Npc/{atlasName}.assetbundle";

    public static string GetBgAtlasUrl(string atlasName) => $"Atlas/StoryGround/{atlasName}.assetbundle";
}
