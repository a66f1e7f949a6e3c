/*
 * Picks by path which nodes of an XML text to read, lets the game's own ParseNode read each one,
 * and then tests the stories, panels and actors they refer to. A FormatException raised on the way
 * leaves Check as a ContentException that names the file. The known actors pile up while a story's
 * actions are read in order, so each file needs an instance of its own, or names from one story
 * would count in the next.
 */
using com.game.module.Guide;
using com.game.module.Story;
using Lanternvale.Engine;

namespace Lanternvale.ContentBuilder.Texts;

/// <summary>Reads stories and guides as the game will, and also refuses what the game would pass over in silence.</summary>
internal sealed class ScriptCheck(Sources sources)
{
    private const string Stories = "texts/Design/Story/", Guides = "texts/Design/Guide.xml", Copy = "(Clone)";

    /// <summary>
    /// Names that an action may use with no CreateAction before it; CheckAction adds the others as
    /// it meets them.
    /// </summary>
    private readonly HashSet<string> _actors = [StoryConst.SELF_ID, StoryConst.SELF_PET_ID, "A", "B"];

    public void Check(string file)
    {
        try
        {
            // The trigger table lies in the story folder too, so it has to be asked for before the
            // general prefix. A file that fits none of the three passes unread.
            if (file == Guides) Elements(file, "guide>0>script").ForEach(CheckGuide);
            else if (file == $"{Stories}{StoryMode.TableName}.xml") Elements(file, "triggerTable>0>trigger").ForEach(CheckTrigger);
            else if (file.StartsWith(Stories, StringComparison.Ordinal)) Elements(file, "script>0>action").ForEach(CheckAction);
        }
        catch (FormatException error) { throw new ContentException(file, 0, error.Message); }
    }

    private List<XMLNode> Elements(string file, string path) =>
        XMLParser.Parse(sources.ReadText(file))?.GetNodeList(path) ?? throw new FormatException($"its tags do not fit together, or there is no {path}");

    private void CheckTrigger(XMLNode node)
    {
        (StoryFactory.GetEntry(node.Needed("type")) ?? throw new FormatException($"there is no trigger \"{node.Needed("type")}\"")).ParseNode(node);
        NeedStory(node.Needed("scriptName"));
    }

    private void CheckAction(XMLNode node)
    {
        var action = StoryFactory.GetAction(node.Needed("type")) ?? throw new FormatException($"there is no action \"{node.Needed("type")}\"");
        // A group is not parsed itself. Its children run through this same method in order, so an
        // actor created inside it is known to the actions after it.
        if (action is GroupAction) node.GetNodeList("action")?.ForEach(CheckAction);
        else action.ParseNode(node);
        // Added before the loop below, which would otherwise refuse the id that this very action
        // introduces.
        if (action is CreateAction) _actors.Add(node.Needed("id"));
        if (action is ChangeAction or GuideAction) return; // their ids are no actors
        foreach (var attribute in (string[])["id", "target", "targetId", "followId"])
            if (node.Attribute(attribute) is { Length: > 0 } actor && !_actors.Contains(actor))
                throw new FormatException($"nobody has been named \"{actor}\" yet");
    }

    private void CheckGuide(XMLNode node)
    {
        // The number is not kept; the call is here only to insist on it.
        node.Needed<int>("name");
        new GuideScriptEntry().ParseNode(node);
        foreach (var step in node.Children)
        {
            var type = Enum.Parse<GuideScriptActionType>(step.Needed("type"), ignoreCase: true);
            if (type == GuideScriptActionType.STORY) NeedStory(step.Needed("name"));
            if (type == GuideScriptActionType.BTN) NeedPanel(step.Needed("path"));
        }
    }

    private void NeedStory(string name)
    {
        if (!File.Exists(sources.FullPath($"{Stories}{name}.xml"))) throw new FormatException($"there is no story \"{name}\"");
    }

    /// <summary>What lies in a panel is partly made by its code; the roads look at that.</summary>
    private void NeedPanel(string path)
    {
        // The first step with the suffix decides: "UI/BagPanel(Clone)/btn_ok" gives "BagPanel", so
        // ui must hold a BagPanel.xml. Without such a step the result is null and the path is
        // refused.
        var panel = Array.Find(path.Split('/'), static step => step.EndsWith(Copy, StringComparison.Ordinal))?[..^Copy.Length];
        if (panel == null || sources.Files("ui", panel + ".xml").Count == 0) throw new FormatException($"\"{path}\" leads through no panel");
    }
}
