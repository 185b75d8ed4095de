/*
 * Downloads text, pictures and videos without holding up the frames. Each public method gives
 * Download a function that turns the bytes into its result; Download runs it with Fetch in a task,
 * while a routine on the caller's component polls that task and makes the callbacks. The two sides
 * share only a Progress object.
 */
using System.Text;

namespace Brackenride;

public static partial class FileLib
{
    const int PieceSize = 64 << 10;

    static readonly HttpClient _web = new();

    /// <param name="onComplete">Whether it has worked, and the text.</param>
    /// <param name="onProgress">0 to 1, as far as the sender says how much there is.</param>
    public static void DownloadText(Component mono, string URL, Action<bool, string?>? onComplete, Action<float>? onProgress = null) =>
        mono.StartRoutine(DownloadTextIE(URL, onComplete, onProgress));

    public static IEnumerator<Wait?> DownloadTextIE(string URL, Action<bool, string?>? onComplete, Action<float>? onProgress = null) =>
        Download(URL, static content => Task.FromResult(Encoding.UTF8.GetString(content)), onComplete, onProgress);

    public static void DownloadTexture(Component mono, string imageURL, Action<bool, Sprite?>? onComplete, Action<float>? onProgress = null) =>
        mono.StartRoutine(DownloadTextureIE(imageURL, onComplete, onProgress));

    /// <summary>
    /// Content that can't be read as a picture throws, so it is reported as a failure and not as a
    /// success with null.
    /// </summary>
    public static IEnumerator<Wait?> DownloadTextureIE(string imageURL, Action<bool, Sprite?>? onComplete, Action<float>? onProgress = null) =>
        Download(imageURL, static content => Task.FromResult(ConvertBytesToSprite(content) ?? throw new FormatException("This is no picture.")),
            onComplete, onProgress);

    /// <summary>Keeps what was fetched in the data folder, and answers where.</summary>
    public static void DownloadAndSaveVideo(Component mono, string videoURL, string shortPath,
        Action<bool, string?>? onComplete, Action<float>? onProgress = null) =>
        mono.StartRoutine(DownloadAndSaveVideoIE(videoURL, shortPath, onComplete, onProgress));

    /// <summary>
    /// The path is answered only after the file is written; a failed write counts as a failed
    /// download.
    /// </summary>
    public static IEnumerator<Wait?> DownloadAndSaveVideoIE(string videoURL, string shortPath,
        Action<bool, string?>? onComplete, Action<float>? onProgress = null) =>
        Download(videoURL, async content =>
        {
            await SaveFileOnDiskAsync(shortPath, content);
            return ConvertShortPathToFullPath(shortPath);
        }, onComplete, onProgress);

    /// <summary>Fetches beside the game, and tells it of the progress once a frame.</summary>
    static IEnumerator<Wait?> Download<T>(string url, Func<byte[], Task<T>> use, Action<bool, T?>? onComplete, Action<float>? onProgress) where T : class
    {
        var progress = new Progress();
        // The use function runs in the task too, outside the routine, so slow conversion or saving
        // doesn't hold up a frame.
        var download = Task.Run(async () => await use(await Fetch(url, progress)));
        while (!download.IsCompleted)
        {
            // The loop ends once the task is done, so a last progress of 1 may never be told;
            // onComplete marks the end.
            onProgress?.Invoke(progress.Part);
            yield return null;
        }
        // A cancelled task, as after a timeout, carries no exception. Result is read only on
        // success, as it would throw otherwise.
        if (!download.IsCompletedSuccessfully) Log.Error("Error: " + (download.Exception?.GetBaseException().Message ?? "cancelled"));
        onComplete?.Invoke(download.IsCompletedSuccessfully, download.IsCompletedSuccessfully ? download.Result : null);
    }

    static async Task<byte[]> Fetch(string url, Progress progress)
    {
        // Returns once the headers are there; otherwise the whole body would be buffered first and
        // progress couldn't be followed.
        using var answer = await _web.GetAsync(url, HttpCompletionOption.ResponseHeadersRead);
        answer.EnsureSuccessStatusCode();
        using var content = new MemoryStream();
        await using var source = await answer.Content.ReadAsStreamAsync();
        var piece = new byte[PieceSize];
        for (int count; (count = await source.ReadAsync(piece)) > 0;)
        {
            content.Write(piece, 0, count);
            // With 65536 of 262144 bytes read, Part is 0.25. Without a stated length it stays 0.
            if (answer.Content.Headers.ContentLength is > 0 and var length) progress.Part = content.Length / (float)length;
        }
        return content.ToArray();
    }

    sealed class Progress
    {
        /// <summary>
        /// Written by the task and read by the routine, hence volatile.
        /// </summary>
        public volatile float Part;
    }
}
