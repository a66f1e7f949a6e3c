namespace com.game.module.LuckDraw;

// What a tab has to offer: its words, its prizes and its model.
public sealed partial class LuckDrawView
{
    [Child("right/modelContainer")] private ModelStage stage;
    [Child("right/items/{0}", 6)] private ItemContainer[] itemList;
    [Child("right/desc")] private Label desc;
    [Child("right/time")] private Label time;
    [Child("right/time/time")] private Label about;

    private (string Name, string About, string? Promise, Captions? Captions) Texts => currentType switch
    {
        CurrentType.Equip => ("LuckDrawView_4200", "LuckDrawView_3200", "LuckDrawView_2200", EquipCaptions),
        CurrentType.Elf => ("LuckDrawView_4300", "LuckDrawView_3300", "LuckDrawView_2300", ElfCaptions),
        CurrentType.Impress => ("LuckDrawView_4400", "LuckDrawView_3400", "LuckDrawView_2400", ImpressCaptions),
        _ => ("LuckDrawView_4500", "LuckDrawView_3500", null, null),
    };

    private void UpdateRightInfo()
    {
        desc.Text = Word(Texts.Name);
        about.Text = Word(Texts.About);
        time.Text = "";
        if (Pool?.Rewards() is { } row)
        {
            ShowPrizes(Rewards.ForJob(row.show_reward));
            CreatModel((int)row.model_type, Rewards.ForJob(row.model), Showpieces.Pose(row.model_ratio, row.show_angle, row.model_hight));
        }
        else if (Pool == null && Mode.DownInfo is { } chest)
        {
            ShowPrizes(chest.todayHot);
            CreatModel(chest.modelType, chest.weekHot,
                Showpieces.Pose(chest.modelRatio, [.. chest.showAngle], int.TryParse(chest.modelHight, out var height) ? height : 0));
            time.Text = Word("LuckDraw.EndsIn", TimeUtil.GetTimeDdHhmm2(Deadline.At(chest.endTime).SecondsLeft));
        }
    }

    private void ShowPrizes(IReadOnlyList<uint> goodsIds)
    {
        foreach (var (i, slot) in itemList.Index())
        {
            slot.SetActive(i < goodsIds.Count);
            if (i < goodsIds.Count) slot.ShowPrize(goodsIds[i], 1);
        }
    }

    private void CreatModel(int modelType, uint modelId, StagePose pose) => stage.Exhibit(modelType switch
    {
        1 or 2 or 4 or 9 => ExhibitKind.Creature,
        3 => ExhibitKind.LoneWing,
        5 => ExhibitKind.Fashion,
        8 => ExhibitKind.Effect,
        _ => ExhibitKind.None,
    }, modelId, pose);
}
