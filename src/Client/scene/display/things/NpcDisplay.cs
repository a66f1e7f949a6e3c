/*
 * Shows an NPC with its name, an optional entry count and an optional title plate. AddScript
 * readies the controller and a touchable trigger box; CreatedModeSucced then needs that controller
 * to scale the body and hang the plates, whose objects are kept on the controller and in GoTitle.
 * SetTitleId and SetFBNumInfo later change what those plates say. Dispose removes the task mark
 * and the title before the base cleans up.
 */
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>Someone who stands on the map and can be spoken to.</summary>
public partial class NpcDisplay : ActionDisplay
{
    private const int PlateSize = 18;
    private const float LowestTitle = -7;

    private Label? fb_numlbl;

    /// <summary>The mark of a task over the head, and what it says; 0 without one.</summary>
    public int TaskState { get; set; }
    public SceneObject? GoTaskState { get; set; }

    public SceneObject? GoTitle { get; set; }

    /// <summary>
    /// A server NPC is looked up by its NpcId, any other by the Id of its record, and by 0 when
    /// there is no record.
    /// </summary>
    private SysNpcVo? Row => BaseDataMgr.instance.GetNpcVoById(Vo is NpcVo { Type: DisplayType.SERVER_NPC } npc ? npc.NpcId : Vo?.Id ?? 0);

    public override void AddScript(SceneObject go)
    {
        if (go.Get<ActionControler>() == null) Control(go.Add<ActionControler>());
        TakeBox(touchable: true);
        BoxCollider?.IsTrigger = true;
        PointAt("pivot", Top + 0.3f);
    }

    /// <summary>Adds name, count and title, each once however often the body changes.</summary>
    public override void CreatedModeSucced()
    {
        if (Controller == null || Row is not { } row) return;
        // The ratio is a percentage, so 150 gives 1.5. It is set before the check for an existing
        // name, so a body that is built again is scaled too.
        GoBase.Transform.LocalScale = new(row.model_ratio * 0.01f);
        if (HudView.Instance is not { } hud || Controller.GoName.Exists) return;
        Controller.GoName = hud.AddItem(Vo!.Name ?? "", PointAt("name", 0).Transform, HudView.Type.Npc, PlateSize);
        if (Vo is NpcVo { Type: DisplayType.SERVER_NPC, enterNumMax: not 0 } npc)
        {
            var count = string.Format(LanguageManager.GetWord("NpcDisplay_100"), npc.currEnterNum, npc.enterNumMax);
            Controller.GoNpcNum = hud.AddItem(count, PointAt("fb_Num", Top + 0.3f).Transform, HudView.Type.Npc, PlateSize);
        }
        if (row.title < 1) return;
        GoTitle = hud.AddTitleHead(PointAt("title", Top + 0.2f).Transform);
        SetTitleId([(uint)row.title]);
    }

    public void SetTitleId(List<uint>? titleList)
    {
        if (GoTitle is not { IsDestroyed: false } plate) return;
        if (titleList == null)
        {
            plate.SetActive(false);
            return;
        }
        foreach (var widget in plate.GetAllBelow<Widget>(includeInactive: true)) widget.Enabled = false;
        // Pictures are stacked upwards from here, each centred on half its own height. Heights of
        // 40 and 30 put the first at -7 + 20 = 13 and the second at 33 + 15 = 48. A title that
        // yields no picture takes up no room.
        var top = LowestTitle;
        for (var i = 0; i < titleList.Count; i++)
        {
            if (SetTitleInfo(plate, titleList[i], i) is not { } picture) continue;
            picture.Object.Parent!.Transform.LocalPosition = new(0, top + picture.Height * 0.5f, 0);
            top += picture.Height;
        }
    }

    /// <summary>Fills one place of a title plate and answers its picture.</summary>
    public static Sprite? SetTitleInfo(SceneObject go, uint titleId, int index)
    {
        if (GameConfig.IsDisplayClose(titleId, DisplayCloseType.Title)) return null;
        if (BaseDataMgr.instance.GetDataById<SysTitleVo>(titleId) is not { res_id: not 0 })
        {
            // A title without a row or a picture hides the whole plate, whereas one closed by the
            // configuration merely gives null and leaves the plate as it is.
            go.SetActive(false);
            return null;
        }
        go.Get<Label>($"{index}/name")?.Enabled = false;
        return PlayerDisplay.SetTitleInfo(go, titleId, index);
    }

    /// <summary>Tells how often the player may still enter through the NPC.</summary>
    public void SetFBNumInfo(string str)
    {
        // The count plate exists just for server NPCs with an entry limit; without it there is no
        // label and the text is dropped.
        if (!fb_numlbl.Exists) fb_numlbl = Controller?.GoNpcNum?.Get<Label>("label");
        fb_numlbl?.Text = str;
    }

    public void RemoveTaskState()
    {
        Dispose(GoTaskState);
        GoTaskState = null;
    }

    public override void Dispose()
    {
        TaskState = 0;
        RemoveTaskState();
        Dispose(GoTitle);
        GoTitle = null;
        base.Dispose();
    }
}

/// <summary>An NPC that the server has sent.</summary>
public partial class ServerNpcDisplay : NpcDisplay;
