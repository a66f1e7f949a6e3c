namespace com.game.module.Trump;

// The chosen treasure on its stage.
public sealed partial class TrumpListView
{
    private const int SecondsBetweenShows = 5;

    private static readonly string[] actionArr = ["attack1", "attack2", "attack3"];

    [Child("panel/left_1/modelContianer")] private ModelStage stage;
    [Child("panel/left_1/modelContianer")] private UIWidgetContainer modelContianer;
    [Child("panel/left_1/top/name")] private Label name;
    [Child("panel/left_1/fightValue")] private Label fightValue;
    [Child("panel/left_1/btn_details")] private Button btnDetails;
    [Child("panel/left_1/top/btn_gm")] private Button btnChangeName;
    [Child("panel/left_1/top/btn_zs")] private Button btnShow;

    /// <summary>0 for none.</summary>
    private uint lefTrumpId;

    private void WireChosen()
    {
        modelContianer.onClick = _ => stage.PlayOnce(actionArr[Randomizer.Range(0, actionArr.Length)]);
        btnDetails.onClick = _ => TrumpOperationView.Instance.OpenView(lefTrumpId, true);
        btnChangeName.SetActive(false); // no request tells the server of a treasure's name
        btnShow.onClick = _ => onShowClick();
    }

    private void showLeftPetInfo(uint id)
    {
        lefTrumpId = id;
        left1Panel.SetActive(id != 0);
        grid.Selected = ShowTrumpIdList.IndexOf(id);
        if (id == 0) return;
        var owned = Mode.GetTrumpById(id);
        var trumpModelVo = owned ?? TrumpLogic.CreateTrumpVo(id, 1, 0, 0);
        btnShow.SetActive(owned != null);
        name.Text = TrumpLogic.GetPetName(0, trumpModelVo.Name, true);
        fightValue.Text = current == btnAllPet ? Word("TrumpListView_800") + trumpModelVo.fight : "";
        stage.ShowTreasure(trumpModelVo);
    }

    private void onShowClick()
    {
        var id = lefTrumpId;
        if (Clock.Time - TrumpControl.Instance.prevSendTime <= SecondsBetweenShows) MessageManager.Show(Word("TrumpInfoView_2100"));
        else Audience.AskGuildMember("TrumpInfoView_1700", channel => TrumpControl.Instance.SendShowToChat((byte)channel, id));
    }
}
