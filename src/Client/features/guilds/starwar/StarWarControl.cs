/*
 * Sends the player's requests about star war tasks and hands the server's messages to StarWarMode,
 * which in turn tells the views. The replies to accepting and handing in serve only to report a
 * refusal; the tasks themselves reach the mode through the two list messages.
 */
namespace com.game.module.StarWar;

public sealed partial class StarWarControl : BaseControl<StarWarControl>
{
    private static StarWarMode Mode => StarWarMode.Instance;

    public void GetTask() => SendAndWait(Module_112.write_112_2());

    public void TaskAccept(byte taskId) => Send(Module_112.write_112_4(taskId));

    public void TaskCommit(byte taskId) => Send(Module_112.write_112_5(taskId));

    private void Fun_112_1(INetData data) => Mode.OnState(data.Read<StarWarStateMsg_112_1>().time);

    private void Fun_112_2(INetData data) => Mode.OnTask(data.Read<StarWarTaskMsg_112_2>().list);

    private void Fun_112_3(INetData data) => Mode.UpdateTask(data.Read<StarWarTaskUpdateMsg_112_3>().list);

    private void Fun_112_4(INetData data) => Refused(data.Read<StarWarTaskAcceptMsg_112_4>().code);

    private void Fun_112_5(INetData data) => Refused(data.Read<StarWarTaskCommitMsg_112_5>().code);

    /// <summary>
    /// No text is passed on, so listeners have only the update code to go by.
    /// </summary>
    private void Fun_112_6(INetData data) => Mode.OnShowMessage(null);
}
