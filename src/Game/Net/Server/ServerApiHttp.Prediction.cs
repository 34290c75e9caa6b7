/*
 * Asks the prediction service and reads its answer. RequstPrediction builds the address,
 * PredictionHttpRequest sends, and TakePrediction parses the body straight into a Prediction,
 * without the HttpResponse envelope of the game's server.
 */
using System.Text.Json;

namespace Tobrellan.Game.TobrellanApi;

public static partial class ServerApi
{
    public static void RequstPrediction(PredictedRequest request, Action<Prediction>? done, Action<ResultError>? failed) =>
        ServerApiHttp.Instance.MakePredictionPostCall(ServerApiSettings.GetFullPredictionUrl(Settings.Text("predictionToken")), request, done, failed);
}

// The prediction service belongs to somebody else: it gets no ticket, and its address, which ends in a token, reaches no log.
public partial class ServerApiHttp
{
    public void MakePredictionPostCall(string url, Request request, Action<Prediction>? done, Action<ResultError>? failed) =>
        PredictionHttpRequest("POST", url, WireJson.Bytes(request), done, failed);

    public void PredictionHttpRequest(string method, string url, byte[] body, Action<Prediction>? done, Action<ResultError>? failed)
    {
        // Sign-in is demanded although no ticket is sent. The address is cut after its last slash
        // before the callback gets it: "service/abc" becomes "service/".
        if (CanRequest())
            Web.Send(new WebRequest(url, method, body), answer => TakePrediction(url[..(url.LastIndexOf('/') + 1)], answer, done, failed), Limit);
        else
            failed?.Invoke(GenerateResultError(Refused, "CanRequest", 0));
    }

    void TakePrediction(string url, WebAnswer answer, Action<Prediction>? done, Action<ResultError>? failed)
    {
        if (HasFailed(answer))
        {
            // Take ends in failed for every status that HasFailed accepts, so done can be null
            // here.
            Take<Prediction>(url, answer, null, failed);
            return;
        }
        Prediction? result;
        try
        {
            result = JsonSerializer.Deserialize<Prediction>(answer.Body, WireJson.Options);
        }
        catch (JsonException problem)
        {
            var error = Unreadable(url, answer, problem);
            failed?.Invoke(error);
            return;
        }
        // Called outside the try, so a JsonException thrown by done is not reported as a bad
        // answer. A body of "null" becomes an empty Prediction.
        done?.Invoke(result ?? new());
    }
}
