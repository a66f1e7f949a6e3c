namespace com.game.module.Mall;

// What the goods would look like on the player: a figure on a stage, or the name in its new letters.
public sealed partial class MallPuyView
{
    private const byte ColouredName = 1, RunningName = 2, ShiningName = 3;
    private const int Weapon = 1, Costume = 2, Wing = 3;

    [Child("window/modelpreview")] private ModelStage stage;
    [Child("window/diban")] private SceneObject diban;
    [Child("window/labelpreview/name")] private Label colouredName;
    [Child("window/labelpreviewpos/name")] private Label runningName;
    [Child("window/labelPreViewGo3")] private Label shiningName;

    /// <summary>Three digits name a treasure, four a piece of the wardrobe, five a mount.</summary>
    private uint? disPlayId;
    private byte isColorChange;

    public void onPreViewClick()
    {
        if (plGoods == null) return;
        if (GoodsConst.isShowPreview(plGoods.Face.id)) GiftBagPreviewView.Instance.OpenView(plGoods.Face.id);
        else if (disPlayId is { } id) ShowModel(id);
        else ShowName(isColorChange);
    }

    /// <summary>The panel has slid into its place, and so has the window through which a name runs.</summary>
    public void onTweenFinised()
    {
        if (disPlayId == null) ShowName(isColorChange);
    }

    /// <summary>What the player would wear with a piece of the wardrobe; a costume has one look for each calling.</summary>
    public static (uint Weapon, uint Costume, uint Wing) Dressed(SysWardrobeVo piece, PlayerVo me) => piece.type switch
    {
        Costume => (me.WeaponId, piece.id + (piece.job == me.job ? 0 : me.job - 1u), 0),
        Weapon => (piece.id, me.fashionId, 0),
        _ => (me.WeaponId, me.fashionId, piece.type == Wing ? piece.id : 0),
    };

    private void ShowPreview(uint goodsId)
    {
        EndPreview();
        var display = BaseDataMgr.instance.Find<SysItemVo>(goodsId)?.display ?? "";
        disPlayId = StringUtils.GetStringToInt(display) is [not 0 and var id, ..] ? (uint)id : null;
        isColorChange = GoodsConst.IsNameColorChangeCard(goodsId);
        stage.Object.SetActive(disPlayId != null);
        if (disPlayId != null || isColorChange != 0) onPreViewClick();
    }

    private void EndPreview()
    {
        stage.Clear();
        ShowName(0);
    }

    private void ShowModel(uint id)
    {
        var me = MeVo.instance;
        if (id is >= 100 and < 1000) stage.Show(ready => Exhibits.Pet(id, ready));
        else if (id is >= 10000 and < 100000) stage.Show(ready => new LoneMount(id, 1, ready), new(Angle: 225));
        else if (id is >= 1000 and < 10000 && BaseDataMgr.instance.GetDataById<SysWardrobeVo>(id) is { } piece)
        {
            var (weapon, costume, wing) = Dressed(piece, me);
            stage.Show(ready => Exhibits.Role(ready, me.job, weapon, costume, wing, me.WingStar));
        }
    }

    private void ShowName(byte kind)
    {
        var (effects, name) = (LabelColorAutoChangeUtils.Instance, MeVo.instance.Name ?? "");
        effects.Remove(colouredName, ColouredName);
        var place = shiningName.Transform.LocalPosition;
        effects.Remove(shiningName, ShiningName);
        shiningName.Transform.LocalPosition = place; // ending an effect moves its label to the middle of the parent
        diban.SetActive(kind is ColouredName or RunningName or ShiningName);
        colouredName.Object.Parent!.SetActive(kind == ColouredName);
        runningName.Object.Parent!.SetActive(kind == RunningName);
        shiningName.Object.SetActive(kind == ShiningName);
        colouredName.Text = runningName.Text = shiningName.Text = name;
        if (kind == ColouredName) effects.Add(colouredName, ColouredName, name: name);
        if (kind == ShiningName) effects.Add(shiningName, ShiningName, name: name);
        if (kind == RunningName) RunName();
    }

    private void RunName()
    {
        var width = runningName.Width;
        runningName.Color = NameColour(MeVo.instance);
        runningName.Object.Parent!.Get<Panel>()!.ClipSize = new(width, 30);
        var run = runningName.Object.GetOrAdd<PositionTween>();
        run.From = new(width + 5, 0, 0);
        run.To = new(-width - 5, 0, 0);
        run.Duration = 5;
        run.Style = PlayStyle.Loop;
        run.Begin();
    }

    private static Color NameColour(MeVo me) =>
        SkillMode.Instance.BackKillFlags.Contains(me.Id) ? ColorConst.YELLOW_COLOR
        : !MapParser.Instance.IsSiege ? me.IsRedName ? ColorConst.RED_COLOR : ColorConst.GREEN_COLOR
        : SiegeMode.Instance.siegeList.GetValueOrDefault<byte, PGuildSiegeSiegeInfo>(1)?.guildId == me.guildId ? ColorConst.SIEGE_BLUE
        : SiegeMode.Instance.siegeList.GetValueOrDefault<byte, PGuildSiegeSiegeInfo>(2)?.guildId == me.guildId ? ColorConst.SIEGE_GREEN : ColorConst.SIEGE_RED;
}
