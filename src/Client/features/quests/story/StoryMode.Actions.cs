namespace com.game.module.Story;

// The actions of the present story, and who plays in it.
public sealed partial class StoryMode
{
    /// <summary>All of them, those in groups too.</summary>
    private readonly List<BaseAction> actionObjList = [];
    private readonly Dictionary<string, ulong> specialRoles = [];

    /// <summary>The outermost ones, in their order.</summary>
    public List<BaseAction> ActionList { get; } = [];

    public void ReadScript(string text)
    {
        if (XMLParser.Parse(text) is not { } document || document.First("script") == null) throw new FormatException("there is no <script>");
        ActionList.AddRange(GetActionListByXmlNode(document, "script>0>action"));
    }

    public List<BaseAction> GetActionListByXmlNode(XMLNode? rootNode, string actionName)
    {
        List<BaseAction> actions = [];
        foreach (var node in rootNode?.GetNodeList(actionName) ?? [])
        {
            if (StoryFactory.GetAction(node.Attribute("type")) is not { } action) continue;
            action.ParseNode(node);
            actions.Add(action);
            actionObjList.Add(action);
        }
        return actions;
    }

    public CreateAction? GetCreateAction(string? createId) => actionObjList.OfType<CreateAction>().FirstOrDefault(action => action.CreateId == createId);

    public MoveAction? GetMoveAction(string? createId) => actionObjList.OfType<MoveAction>().FirstOrDefault(action => action.CreateId == createId);

    /// <summary>Lets the next script call a real player by a name, as weddings do with "A" and "B".</summary>
    public void SetSpecialRole(string name, ulong id) => specialRoles[name] = id;

    public ulong GetSpecialRole(string? name) => name == null ? 0 : specialRoles.GetValueOrDefault(name);

    /// <summary>Whom a script means: the hero, its pet, a special role, or somebody that the script has made or found.</summary>
    public BaseDisplay? GetActor(string? id)
    {
        var scene = AppMap.Instance;
        var actor = id switch
        {
            StoryConst.SELF_ID => scene.me,
            StoryConst.SELF_PET_ID => scene.me?.StroyPetDisplay,
            _ when GetSpecialRole(id) is not 0 and var player => scene.GetPlayer(player),
            _ => GetCreateAction(id)?.Display,
        };
        return actor is { Controller.IsDestroyed: false } ? actor : null;
    }

    public void ClearActions()
    {
        foreach (var action in ActionList.ToArray()) action.Clear();
        ForgetActions();
        specialRoles.Clear();
    }

    private void ForgetActions()
    {
        ActionList.Clear();
        actionObjList.Clear();
    }
}
