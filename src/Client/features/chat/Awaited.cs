/*
 * Gives ChatSmallView and ChatView the calls for opening at an object, recording sound and showing
 * emotions. Their bodies are empty, so a call changes nothing on the screen.
 */
namespace com.game.module.Chat;

[Unbuilt]
public enum ChatSmallViewType { mainView }

public sealed partial class ChatSmallView
{
    public void OpenView(SceneObject obj, ChatSmallViewType type) { }
    public void Updatehhhd() { }
}

public sealed partial class ChatView
{
    public void SoundUpdate(SceneObject beginView, Label beginLabel) { }
    public void RecordOnPress(SceneObject go, bool state, SceneObject beginView, Label beginLabel, ChatType sendChatType) { }
    [Unbuilt] public static void ShowEmotion(Label label, string cont, bool isNpcDialogMode, int size) { }
}
