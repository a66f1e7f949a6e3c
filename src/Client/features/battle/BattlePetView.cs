namespace com.game.module.Battle;

[Unbuilt]
public sealed partial class BattlePetView : BaseView<BattlePetView>
{
    public void ShowPetDead(uint petId, int seconds) { }
    public void UpdatePetRelive(uint petId, float share, int seconds) { }
    public void HidePetDead(uint petId) { }
}
