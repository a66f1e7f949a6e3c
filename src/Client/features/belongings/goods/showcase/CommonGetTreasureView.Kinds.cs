/*
 * Decides how the treasure in `shown` is captioned, named and displayed. ShowKind runs each time a
 * treasure comes up: it blanks the view, gets a caption key, a name and a deferred action from
 * KindOf, and runs the action only when there is a name. The actions end either on the model stage
 * or in the flat icon and title sprites. They read the configuration rows again by id, and some
 * read `shown` directly, so that field must be set before ShowKind is called.
 */
namespace com.game.module.Goods;

// What each kind is called, and how it is put on show.
public sealed partial class CommonGetTreasureView
{
    private const float
        CompanionScale = 200,
        RoleScale = 180,
        MountAngle = 225,
        TitleScale = 1.2f,
        PlateScale = 2;
    /// <summary>
    /// Splits one range of ids between two tables: 1000 is looked up in SysfameVo, 1001 in
    /// SysTitleVo.
    /// </summary>
    private const uint FirstTitle = 1001;
    private const string TitleAtlas = "TitleIcon", FirstPayBonus = "+288";

    [Child("info/pet")] private ModelStage stage;
    [Child("info/name")] private Label lblName;
    [Child("info/desc")] private Label lblDesc;
    [Child("info/lab_type")] private Label lab_type;
    [Child("info/trump")] private ItemContainer icon;
    [Child("info/title")] private Sprite title;
    [Child("info/title/grid")] private Grid titleStars;

    private static int Job => MeVo.instance.job;

    /// <summary>
    /// The id may belong to equipment or to the wardrobe. An unknown one gives "" and not null, so
    /// ShowKind still stages the wing, with an empty name.
    /// </summary>
    public static string GetWingName(uint wingId) => (GoodsConst.IsEquip(wingId) ? Row<SysEquipVo>(wingId)?.name : Row<SysWardrobeVo>(wingId)?.name) ?? "";

    private static T? Row<T>(uint id) where T : class => BaseDataMgr.instance.Find<T>(id);

    /// <summary>
    /// The third value is only a closure, so nothing is loaded until ShowKind has checked the name.
    /// The null-forgiving row reads inside these actions lean on that check: a name that is not
    /// null proves that its row exists. For ShenBing the row holds a name for each job, so job 1
    /// takes index 0, and a job beyond the list gives null and shows nothing.
    /// </summary>
    private (string Line, string? Name, Action Show) KindOf(uint id) => openType switch
    {
        OpenType.TrumpAndPet => ("CommonGetTreasure_200", Row<SysTrumpAdvance>(id)?.name ?? Row<SysTrumpVo>(id)?.name, () => StagePet(id)),
        OpenType.GodWeapon => ("CommonGetTreasure_300", Row<SysWardrobeVo>(id)?.name, () => StageFirstPay(id)),
        OpenType.SpecialFromChoujiang =>
            (GoodsConst.IsEquip(id) ? "CommonGetTreasure_1700" : "CommonGetTreasure_1800", GoodsNames.Plain(id), () => ShowPrize(id)),
        OpenType.Mount => ("CommonGetTreasure_1100", Row<SysMount>(id)?.name ?? Row<SysMountAdvance>(id)?.name, () => StageMount(id)),
        OpenType.Sprite => ("CommonGetTreasure_1500", Row<SysGuardAdvance>(id)?.name, () => StageCompanion(Exhibits.Guard)),
        OpenType.Wing => ("CommonGetTreasure_1000", GetWingName(id), () => StageRole(Job, wing: id)),
        OpenType.Fashion => ("CommonGetTreasure_1600", Row<SysWardrobeVo>(id)?.name, () => StageRole((int)Row<SysWardrobeVo>(id)!.job, fashion: id)),
        OpenType.ShenBing => ("CommonGetTreasure_1200", Row<SysWeaponAadvance>(id)?.name.ElementAtOrDefault(Job - 1), () => StageRole(Job, weapon: id)),
        OpenType.ELFN => ("CommonGetTreasure_400", Row<SysElfVo>(id)?.name, () => StageCompanion(Exhibits.Elf)),
        OpenType.Holy => ("CommonGetTreasure_500", Row<SysHolyVo>(id)?.name, () => StageCompanion(Exhibits.Holy, height: 30)),
        OpenType.Dancer => ("CommonGetTreasure_1300", Row<SysDancerAdvanceVo>(id)?.name, () => StageCompanion(Exhibits.Dancer)),
        OpenType.Spellbook => ("CommonGetTreasure_1400", Row<SysSpellbook>(id)?.name, () => StageCompanion(Exhibits.Spellbook, angle: 150)),
        OpenType.Amulet => ("CommonGetTreasure_600", Row<SysEquipVo>(id)?.name, () => ShowIcon(id, 1)),
        OpenType.Title =>
            ("CommonGetTreasure_900", id < FirstTitle ? Row<SysfameVo>(id)?.title_name : Row<SysTitleVo>(id)?.name, () => ShowTitleSprite(id)),
        OpenType.PhotoFrame =>
            ("CommonGetTreasure_700", Row<SysWardrobeVo>(id)?.name, () => Plate().SetPhotoFrameIcon(Row<SysWardrobeVo>(id)!.resource_id)),
        _ => ("CommonGetTreasure_800", Row<SysWardrobeVo>(id)?.name, () => Plate().SetBubblesIcon(Row<SysWardrobeVo>(id)!.resource_id + 1)),
    };

    private void ShowKind()
    {
        // One opening can show several treasures in turn, so whatever the last one switched on is
        // hidden first. Each action then switches on only what it needs.
        stage.Clear();
        foreach (var part in (ReadOnlySpan<Component>)[stage, icon, title, titleStars, lblDesc]) part.Object.SetActive(false);
        var (line, name, show) = KindOf(shown.Id);
        lab_type.Text = Word(line);
        lblName.Text = name ?? "";
        if (name != null) show();
        else Log.Info($"the showcase has no row {shown.Id} of the kind {openType}");
    }

    /// <summary>
    /// The parameter `shown` is a callback for the stage and hides the field of that name within
    /// this method.
    /// </summary>
    private void Stage(Func<Action<SceneObject>, BaseDisplay> create, StagePose pose, Action<SceneObject>? shown = null)
    {
        stage.Object.SetActive(true);
        stage.Show(create, pose, shown);
    }

    /// <summary>
    /// The id is read from the field when the stage calls the lambda, not when this method runs.
    /// </summary>
    private void StageCompanion(Func<uint, Action<SceneObject>, BaseDisplay> create, float angle = 180, float height = 0) =>
        Stage(ready => create(shown.Id, ready), new(CompanionScale, angle, height));

    /// <summary>
    /// Job 0, which a wardrobe row may carry, falls back to the player's own job.
    /// </summary>
    private void StageRole(int job, uint weapon = 0, uint fashion = 0, uint wing = 0) =>
        Stage(ready => Exhibits.Role(ready, job == 0 ? Job : job, weapon, fashion, wing), new(RoleScale));

    private void StagePet(uint id)
    {
        var (pet, advance) = (Row<SysTrumpVo>(id), Row<SysTrumpAdvance>(id));
        // model_show is a percentage that scales the ratio: 150 with a model_radio of 2 gives 1.5
        // * 2 = 3. Without a basic row the percentage counts as 100; without an advance row the
        // first model_ratio is used, or 0 if that list is empty.
        var size = (pet?.model_show ?? 100) / 100f * (advance?.model_radio ?? (float)pet!.model_ratio.FirstOrDefault());
        Stage(ready => Exhibits.Pet(id, ready), new(size, advance?.show_angle ?? pet!.show_angle, TrumpView.ModelDisplayYOffset(id)));
    }

    private void StageMount(uint id)
    {
        // The advance row wins, and its model_radio is a percentage, so 250 becomes 2.5. The basic
        // row's model_show is used undivided, with the fixed angle.
        StagePose pose = Row<SysMountAdvance>(id) is { } row ? new(row.model_radio / 100f, row.show_angle) : new(Row<SysMount>(id)!.model_show, MountAngle);
        var grade = MountMode.GetGradeFromStar(id, shown.Star);
        // The run is started from the stage's callback, on whatever display the stage then holds.
        // LoneMount is a RoleDisplay, so the cast fits it, and an empty stage is passed over.
        Stage(ready => new LoneMount(id, grade, ready), pose, _ => (stage.Display as RoleDisplay)?.MountShowRun());
    }

    private void StageFirstPay(uint id)
    {
        // Exhibit is called directly here, without the Stage helper, so the stage object has to be
        // switched on by hand.
        stage.Object.SetActive(true);
        stage.Exhibit(Row<SysWardrobeVo>(id)!.type == Wings ? ExhibitKind.Wing : ExhibitKind.Fashion, id, new(RoleScale));
        Describe(ColorConst.WhiteText(Word("CommonGetTreasure_100")) + ColorConst.GreenText(FirstPayBonus));
    }

    private void ShowPrize(uint id)
    {
        // The icon is filled first, because IsEquip, EquipVo and ItemVo are read from it below.
        ShowIcon(id, shown.Count);
        if (icon.IsEquip) icon.SetElement(shown.Element);
        if (shown.IsDescribed) Describe(icon.EquipVo?.desc ?? icon.ItemVo?.desc ?? "");
    }

    private void ShowIcon(uint id, uint count)
    {
        icon.SetActive(true);
        SetIconSpriteName(icon, id);
        icon.setItemCount(count, checkEmpty: false);
    }

    /// <summary>Low numbers are ranks of fame, which have stars.</summary>
    private void ShowTitleSprite(uint id)
    {
        var fame = id < FirstTitle ? Row<SysfameVo>(id) : null;
        // Plate resets the sprite's size and scale, so it has to run before the title's own values
        // are set.
        Plate().Atlas = AtlasManager.Instance.GetAtlas(TitleAtlas);
        // A title of fame names its picture by res_id; any other uses its id, so 1005 shows the
        // sprite "1005".
        title.SpriteName = $"{fame?.res_id ?? id}";
        title.MakePixelPerfect();
        title.Transform.LocalScale = new(TitleScale, TitleScale, 1);
        if (fame == null) return;
        titleStars.SetActive(true);
        // With star = 3 the children 0, 1 and 2 are on and the rest off. The grid is laid out only
        // after this choice.
        foreach (var (i, star) in titleStars.Object.Children.Index()) star.SetActive(i < fame.star);
        titleStars.Transform.LocalPosition = new(0, fame.star_height, 0);
        titleStars.Reposition();
    }

    /// <summary>The sprite for what is flat, as it was before any other kind used it.</summary>
    private Sprite Plate()
    {
        // A title leaves its own size and a scale of 1.2 on this shared sprite, so all three are
        // set again on each use.
        title.Width = 120;
        title.Height = 60;
        title.Transform.LocalScale = new(PlateScale, PlateScale, 1);
        title.Object.SetActive(true);
        return title;
    }

    /// <summary>
    /// ShowKind hides the label for each treasure, so a description appears only for kinds that
    /// call this.
    /// </summary>
    private void Describe(string text)
    {
        lblDesc.Text = text;
        lblDesc.Object.SetActive(true);
    }
}
