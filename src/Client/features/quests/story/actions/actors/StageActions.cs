namespace com.game.module.Story;

public partial class RemoveAction : BaseAction
{
    private string? createId;

    public override void ParseNode(XMLNode node) => createId = node.Attribute("id");

    public override void Run() => Story.GetCreateAction(createId)?.Remove();
}

/// <summary>Hides or shows an actor. Whoever outlasts the story is seen again when it ends, also when it is cut short.</summary>
public partial class VisibleAction : BaseAction
{
    private string? createId;
    private bool visible, hasHidden;

    public override void ParseNode(XMLNode node)
    {
        createId = node.Attribute("id");
        visible = node.Flag("visible");
    }

    public override void Run()
    {
        if (Story.GetSpecialRole(createId) != 0 || Actor(createId) == null) return;
        hasHidden = !visible;
        Show(visible);
    }

    public override void Clear()
    {
        if (hasHidden && Story.GetCreateAction(createId) is null or FindAction) Show(true);
    }

    public static void ShowMe(bool visible)
    {
        var me = AppMap.Instance.me;
        Show(me, visible, Story.RoleGoActive);
        if (Story.RoleGoActive && me?.GoTitle != null) MeVo.instance.SetTitleActive(visible);
    }

    public static void ShowMePet(bool visible) => Show(AppMap.Instance.me?.StroyPetDisplay, visible, Story.PetGoActive);

    private void Show(bool isSeen)
    {
        if (createId == StoryConst.SELF_ID) ShowMe(isSeen);
        else if (createId == StoryConst.SELF_PET_ID) ShowMePet(isSeen);
        else Show(Story.GetActor(createId), isSeen, withPlate: false);
    }

    private static void Show(BaseDisplay? actor, bool isSeen, bool withPlate)
    {
        if (actor?.Controller is not { IsDestroyed: false } body) return;
        body.Object.SetActive(isSeen);
        if (withPlate && body.GoName.Exists) body.SetGoNameVisible(isSeen);
    }
}

/// <summary>Asks the server for the dungeon's monsters.</summary>
public partial class BornMonsterAction : BaseAction
{
    public override void Run() => CopyMode.Instance.StartCopyMonsterBorn();
}

/// <summary>The hero gets "up" on its mount, or "down".</summary>
public partial class HorseAction : BaseAction
{
    private string? state;

    public override void ParseNode(XMLNode node) => state = node.Attribute("state");

    public override void Run()
    {
        if (state == "down") AppMap.Instance.me?.Dismount();
        if (state != "up" || MountAdvanceMode.Instance.m_CurMountInfo is not { lvl: > 0 and var mount }) return;
        MountControl.Instance.MountRide(mount, 1);
        AppMap.Instance.me?.ChangeMount(mount, 1);
    }
}
